#include "game/screens/tasks/DaySignRewardCell.h"

#include "game/app/MainController.h"
#include "game/app/display/ButtonChangeUtils.h"
#include "game/app/display/LabelChangeUtil.h"
#include "game/app/display/TextColors.h"
#include "game/app/overlays/ConfirmBaseView.h"
#include "game/data/config/GameDataDao.h"
#include "game/data/player/VipConfigDao.h"
#include "game/data/reward/RewardDetailDao.h"
#include "game/net/Net.h"

#include "engine/core/Log.h"

using engine::toText;

void DaySignRewardCell::initCell(const UserSign& day, int dayIndex, int today) {
	userSign = day;
	index = dayIndex;
	currentRoundDay = today;
	dayLabel->setText(interfaceText("sign.day.num", index + 1));
	const auto rewards = DaoManager::rewardDetailDao->listByRewardId(userSign.rewardId);
	if (!rewards.empty()) rewardDetailCell->initCell(rewards.front());
	focus->setActive(index == currentRoundDay);
	initButton();
	showVip();
}

void DaySignRewardCell::initButton() {
	if (userSign.signed_)
		ButtonChangeUtils::changeToDisabledButton(
			*signButton, signButtonLabel.get(), interfaceText("sign.signed"), true);
	else if (index == currentRoundDay)
		ButtonChangeUtils::changeToNormalButton(*signButton, *signButtonLabel, interfaceText("sign.sign"), true);
	else if (index < currentRoundDay)
		ButtonChangeUtils::changeToRedButton(*signButton, *signButtonLabel, interfaceText("sign.repairSigh"), true);
	else
		ButtonChangeUtils::changeToDisabledButton(
			*signButton, signButtonLabel.get(), interfaceText("sign.unsign"), true);

	if (!userSign.signed_ && index > currentRoundDay)
		LabelChangeUtil::changeLabelColorWithoutEffect(*signButtonLabel, TextColors::explains);
	else
		LabelChangeUtil::changeLabelColorWithEffect(*signButtonLabel, {1, 1, 1, 1}, Color::hex(0x935B00));
}

void DaySignRewardCell::showVip() {
	const auto doubles = DaoManager::vipConfigDao->getBySignDay(index + 1);
	topLeftBg->setActive(doubles.has_value());
	if (doubles) topLeftLabel->setText(interfaceText("sign.vipDouble", doubles->level));
}

void DaySignRewardCell::clickSign() {
	if (userSign.signed_) return;
	if (index >= currentRoundDay)
		return start(finish(Answer<VhDataChangeResponse>(Net::URL_SIGN_IN), "user sign error : "));
	const auto tunables = DaoManager::gameDataDao->getGameData();
	const std::string price = ConfirmBaseView::cashSprite + toText(tunables ? tunables->replenishSignPrice : 0);
	MainController::instance().showConfirm(
		interfaceText("sign.repairConfirm", price), {this, &DaySignRewardCell::replenish});
}

void DaySignRewardCell::replenish() {
	start(finish(Answer<VhDataChangeResponse>(Net::URL_REPLENISH_SIGN_IN, {{"userSignId", toText(userSign.id)}}),
		"user replenish sign error : "));
}

Routine DaySignRewardCell::finish(Answer<VhDataChangeResponse> answer, std::string failure) {
	co_await answer;
	if (answer->success)
		MainController::instance().showToastMessage(answer->message);
	else
		engine::logWarning(failure + answer->message);
	refreshHandler();
	refreshHandler.clear();
}
