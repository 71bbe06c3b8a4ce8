#include "game/screens/shop/RechargeView.h"

#include "game/app/MainController.h"
#include "game/app/VHConstanString.h"
#include "game/app/display/Amount.h"
#include "game/app/display/ColorUtils.h"
#include "game/data/shop/PeriodRechargeCardDao.h"
#include "game/data/shop/RechargeDao.h"
#include "game/net/Answer.h"
#include "game/net/Net.h"
#include "game/net/responses/Payment.h"
#include "game/platform/PlatformManager.h"
#include "game/platform/PlatformUtil.h"

#include "engine/core/Log.h"
#include "engine/core/Numbers.h"

namespace {

std::string priceText(std::int32_t hundredths) {
	return engine::generalText(hundredths / 100.0);
}

} // namespace

void RechargeView::onStart() {
	PlatformUtil::loadPayLevel();
	initView();
}

void RechargeView::initView() {
	vipProgress->refresh();
	showPeriodCard();
	showTiers();
	start("recharge info", loadRechargeInfo());
}

void RechargeView::showPeriodCard() {
	cards = DaoManager::periodRechargeCardDao->listAll();
	periodCard->setActive(!cards.empty());
	if (cards.empty()) return;
	const PeriodRechargeCard& card = cards.front();
	const auto line = [](const std::string& before, std::int32_t number, const char* after) {
		return ColorUtils::addGoldenTextColor(before, std::to_string(number), interfaceText(after));
	};
	const std::string lines[] = {
		line("$" + priceText(card.price) + interfaceText("recharge.period.tip1"), card.firstAmount,
			"recharge.period.tip2"),
		line(interfaceText("recharge.period.tip3"), card.everyAmount, "recharge.period.tip2"),
		line(interfaceText("recharge.period.tip4"), card.totalDays, "recharge.period.tip5"),
	};
	for (std::size_t i = 0; i < periodLabels.size(); ++i) periodLabels[i]->setText(lines[i]);
}

void RechargeView::showTiers() {
	recharges = DaoManager::rechargeDao->listAll();
	for (std::size_t i = 0; i < tiers.size(); ++i) {
		tiers[i]->setActive(i < recharges.size());
		if (i >= recharges.size()) continue;
		priceLabels[i]->setText(interfaceText("recharge.price", priceText(recharges[i].price)));
		cashLabels[i]->setText(std::to_string(recharges[i].amount));
	}
}

Routine RechargeView::loadRechargeInfo() {
	const std::string card = std::to_string(cards.empty() ? 0 : cards.front().id);
	Answer<LoadRechargeInfoResponse> info(Net::URL_LOAD_RECHARGE_INFO, {{"periodRechargeCardId", card}});
	co_await info;
	if (!info->success)
		co_return engine::logWarning("check period card<" + card + "> left days error : " + info->message);
	const std::int32_t left = info->data.periodRechargeCardLeftDays;
	periodButton->setActive(left < 0);
	leftDaysLabel->setActive(left >= 0);
	leftDaysLabel->setText(countText("recharge.period.leftDay", left));
	const auto& bought = info->data.rechargedList;
	for (std::size_t i = 0; i < std::min({tiers.size(), recharges.size(), bought.size()}); ++i)
		hintLabels[i]->setText(
			bought[i] ? interfaceText("recharge.extra", recharges[i].normalGift) : interfaceText("recharge.double"));
}

void RechargeView::_doRecharge(std::size_t tier) {
	const Recharge& chosen = recharges.at(tier);
	selectedRechargeId = chosen.id;
	selectedRechargeType = RECHARGE_TYPE_ONCE;
	PlatformUtil::channelPay(selectedRechargeId, selectedRechargeType, chosen.price, chosen.desc);
}

void RechargeView::clickYueka() {
	const PeriodRechargeCard& card = cards.front();
	selectedRechargeId = card.id;
	selectedRechargeType = RECHARGE_TYPE_PERIODCARD;
	PlatformUtil::channelPay(selectedRechargeId, selectedRechargeType, card.price, card.desc);
}

void RechargeView::pay4ZN() {
	start(PlatformManager::getPlatformZN().pay(selectedRechargeId, selectedRechargeType));
}

void RechargeView::clickVip() {
	MainController& main = MainController::instance();
	_clickClose();
	main.gotoView(VHConstanString::VIEW_RECHARGE_REWARD);
}
