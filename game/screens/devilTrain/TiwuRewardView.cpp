#include "game/screens/devilTrain/TiwuRewardView.h"

#include "game/app/MainController.h"
#include "game/app/VHConstanString.h"
#include "game/data/reward/RewardType.h"
#include "game/net/Answer.h"
#include "game/net/Net.h"
#include "game/net/responses/Rewards.h"
#include "game/screens/devilTrain/TiwuRewardDetailCell.h"

Routine TiwuRewardView::receive(std::int64_t userDevilTrainId, Handler<> closed) {
	Answer<ReceiveTiwuRewardResponse> received(
		Net::URL_RECEIVE_TIWU_REWARD, {{"userDevilTrainId", std::to_string(userDevilTrainId)}});
	co_await received;
	if (!received->success) co_return;
	auto* window = MainController::instance().popViewAs<TiwuRewardView>(VHConstanString::VIEW_TIWU_REWARD);
	if (!window) co_return;
	window->userSpalls = received->data.rewardResult.spalls;
	window->popuCount = received->data.rewardResult.popu;
	window->myCloseHandler.add(closed);
}

void TiwuRewardView::onStart() {
	const auto show = [this](std::int64_t count, const char* type, std::int64_t cardId) {
		Layout::create<TiwuRewardDetailCell>("Prefabs/tiwuRewardDetailCell", &table->node())
			.initCell(count, type, cardId);
	};
	for (const UserSpall& spall : userSpalls) show(spall.count, RewardType::SPALL, spall.footballerId);
	if (popuCount > 0) show(popuCount, RewardType::POPU, 0);
}

void TiwuRewardView::closeRewardView() {
	_clickClose();
	myCloseHandler();
}
