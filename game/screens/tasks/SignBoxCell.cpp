#include "game/screens/tasks/SignBoxCell.h"

#include "game/app/MainController.h"
#include "game/app/display/ButtonChangeUtils.h"
#include "game/data/reward/RewardDetailDao.h"
#include "game/net/Answer.h"
#include "game/net/Net.h"
#include "game/net/TypedResponse.h"

#include "engine/core/Log.h"

using engine::toText;

void SignBoxCell::show() {
	const bool waits = finished && !received;
	const std::string text = interfaceText(received ? "common.alreadyReceived" : "common.receive");
	if (waits)
		ButtonChangeUtils::changeToNormalButton(*receiveButton, *receiveButtonLabel, text, false);
	else
		ButtonChangeUtils::changeToDisabledButton(*receiveButton, receiveButtonLabel.get(), text, false);
	arrowSprite->setSprite(finished ? FINISHED_ARROW : UNFINISHED_ARROW);
	boxBg->setActive(waits);
	topLabel->setText(title());
}

std::string SignBoxCell::title() const {
	return interfaceText(weekSign ? "sign.continueSignTip" : "sign.mounthlyTotalSignTip", target);
}

Routine SignBoxCell::receiveReward() {
	Answer<VhDataChangeResponse> answer(
		weekSign ? Net::URL_RECEIVE_WEEK_SIGN_REWARD : Net::URL_RECEIVE_MONTH_SIGN_REWARD, {{"id", toText(id)}});
	co_await answer;
	if (answer->success) {
		MainController::instance().showRewardAnimation(rewardId, 0);
		received = true;
		show();
		co_return;
	}
	engine::logWarning("user receive reward error : " + answer->message);
	refreshHandler();
	refreshHandler.clear();
}

void SignBoxCell::showBoxDescription() {
	std::string content;
	for (const RewardDetail& item : DaoManager::rewardDetailDao->listByRewardId(rewardId))
		content += interfaceText("sign.rewardDetails", item.itemName, item.amount);
	MainController::instance().showDescription(title(), "", content);
}
