#include "game/screens/tasks/SevenDayLoginView.h"

#include "game/app/MainController.h"
#include "game/data/player/CurrentPlayer.h"
#include "game/data/task/SevenDayLoginDao.h"
#include "game/net/Answer.h"
#include "game/net/Net.h"
#include "game/net/TypedResponse.h"

#include "engine/core/Text.h"

using engine::toText;

void SevenDayLoginView::initView() {
	resetGrid(*grid);
	const User& user = currentPlayer();
	const auto flags = engine::split(user.loginRewardReceive, std::string(1, User::LOGIN_REWARD_RECEIVE_SEPERATOR));
	std::size_t day = 0, collected = 0; // `collected`: the first days, without a gap
	for (const SevenDayLogin& row : DaoManager::sevenDayLoginDao->listAll()) {
		const bool isReceived = day < flags.size() && flags[day] == "1";
		if (isReceived && collected == day) ++collected;
		++day;
		Layout::create<SevenDayLoginRewardCell>("Prefabs/sevenDayLoginRewardCell", &grid->node())
			.init(user.loginDays >= std::int64_t(day), isReceived, row);
	}
	grid->arrange();
	scrollView->resetPosition();
	scrollView->moveBy({0, grid->cellHeight * float(collected)}); // to the next present
	scrollView->restrict(true);
}

void SevenDayLoginRewardCell::init(bool isReward, bool isReceived, const SevenDayLogin& row) {
	sevenDayLogin = row;
	dayLabel->setText(interfaceText("sign.day.num", sevenDayLogin.loginDays));
	rewards->show(sevenDayLogin.rewardId);
	notCompleteObj->setActive(!isReward);
	receiveButton->setActive(isReward);
	initButton(isReceived);
}

void SevenDayLoginRewardCell::initButton(bool isReceived) {
	receiveButton->setUsable(!isReceived);
	receiveButtonLabel->setText(interfaceText(isReceived ? "common.alreadyReceived" : "common.receive"));
}

Routine SevenDayLoginRewardCell::clickReceiveReward() {
	Answer<VhDataChangeResponse> received(
		Net::URL_RECEIVE_LOGIN_DAY_REWARD, {{"index", toText(sevenDayLogin.loginDays)}});
	co_await received;
	if (!received->success) co_return;
	initButton(true);
	MainController::instance().showRewardAnimation(sevenDayLogin.rewardId, 0);
}
