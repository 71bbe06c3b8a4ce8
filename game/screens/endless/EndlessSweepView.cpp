#include "game/screens/endless/EndlessSweepView.h"

#include "game/app/MainController.h"
#include "game/app/overlays/ConfirmViewWIthSpriteView.h"
#include "game/data/campaign/EndlessSweepCostDao.h"
#include "game/data/player/CurrentPlayer.h"
#include "game/data/rules/EndlessSweep.h"
#include "game/data/time/DateUtil.h"
#include "game/net/Answer.h"
#include "game/net/Net.h"
#include "game/net/responses/Endless.h"

void EndlessSweepView::init(
	const UserEndless& endless, std::int64_t secondsLeft, std::int64_t loadedAt, SweepHandler handler) {
	userEndless = endless;
	todayLeftSeconds = secondsLeft;
	loadedTimeSeconds = loadedAt;
	if (!sweephandler) sweephandler = std::move(handler);
}

void EndlessSweepView::onStart() {
	const VipConfig vip = currentAllowances();
	yesterdayMaxTollgateLabel->setText(std::to_string(userEndless.yesterdayEndlessIndex));
	cashCoinLabel->setText(std::to_string(currentPlayer().cashCoin));
	show(EndlessSweepCost::GOLD_SWEEP,
		{goldSweepTollgateLabel, goldSweepVipTipLabel, goldLabel, goldSweepButton, vip.endlessCoinSweepLevel});
	show(EndlessSweepCost::CASH_SWEEP,
		{cashSweepTollgateLabel, cashSweepVipTipLabel, cashLabel, cashSweepButton, vip.endlessCashSweepLevel});
}

// A new day has other floors to sweep, at another price.
void EndlessSweepView::refreshAfterReload() {
	if (secondsLeftToday() > 0) return;
	MainController& main = MainController::instance();
	if (main.dialog().isQuestionOpen()) main.dialog().clickCancel();
	_clickClose();
}

void EndlessSweepView::show(const char* type, const Offer& offer) {
	const VipConfig vip = currentAllowances();
	const EndlessSweep sweep(userEndless, vip, type);
	const auto cost = DaoManager::endlessSweepCostDao->getRecordByTypeAndTollgateCount(type, sweep.floors);
	const bool possible = sweep.floors > 0 && cost;
	offer.button->setUsable(possible);
	offer.price->show(
		type == std::string(EndlessSweepCost::GOLD_SWEEP) ? "gameCoin" : "cashCoin", possible ? cost->cost : 0);
	offer.description->setText(possible ? interfaceText("endless.sweepDesc", sweep.highest, offer.vipLimit)
										: interfaceText("endless.canNotSweep"));
	offer.vipTip->setText(interfaceText("endless.sweepVipTip", vip.level, offer.vipLimit));
}

void EndlessSweepView::clickGoldSweep() {
	choose(EndlessSweepCost::GOLD_SWEEP);
}
void EndlessSweepView::clickCashSweep() {
	choose(EndlessSweepCost::CASH_SWEEP);
}

void EndlessSweepView::choose(const char* type) {
	const EndlessSweep sweep(userEndless, currentAllowances(), type);
	sweepType = type;
	sweepAndComplete = !sweep.endsToday(secondsLeftToday());
	MainController& main = MainController::instance();
	if (main.dialog().isQuestionOpen()) main.dialog().clickCancel();
	main.showConfirm(sweepAndComplete ? interfaceText("endless.sweepTimeNotEnough")
									  : interfaceText("endless.sweepTimeTip", sweep.highest, sweep.floors),
		{this, "sweep", [this] { start(startToSweep()); }});
}

std::int64_t EndlessSweepView::secondsLeftToday() const {
	return todayLeftSeconds - (std::int64_t(DateUtil::currentTimeSeconds()) - loadedTimeSeconds);
}

Routine EndlessSweepView::startToSweep() {
	Answer<EndlessSweepResponse> swept(
		Net::URL_SWEEP_ENDLESS, {{"sweepType", sweepType}, {"sweepAndComplete", sweepAndComplete ? "True" : "False"}});
	co_await swept;
	if (!swept->success) co_return;
	if (sweepType == EndlessSweepCost::GOLD_SWEEP)
		PlatformServices::current().submitConsumptionRecord("金币扫荡", 1, 1, 1, 2, 0);
	_clickClose();
	sweephandler(swept->data.userEndless, swept->data.endlessTollgateRewards);
}
