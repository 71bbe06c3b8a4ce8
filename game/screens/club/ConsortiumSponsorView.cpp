#include "game/screens/club/ConsortiumSponsorView.h"

#include "game/app/MainController.h"
#include "game/data/club/ConsortiumDao.h"
#include "game/data/player/CurrentPlayer.h"
#include "game/net/Answer.h"
#include "game/net/Net.h"
#include "game/net/TypedResponse.h"

void ConsortiumSponsorView::onStart() {
	ConsortiumPage::onStart();
	initView();
}

void ConsortiumSponsorView::initView() {
	markTabs();
	resetGrid(*sponsors);
	const auto unlocked = DaoManager::consortiumDao->listByUnlockBusinessLevel(currentPlayer().businessLevel).size();
	for (const Consortium& sponsor : DaoManager::consortiumDao->listAll()) {
		auto& cell = Layout::create<ConsortiumSponsorCell>("Prefabs/consortiumSponsorCell", &sponsors->node());
		cell.initCell(sponsor, std::int32_t(unlocked));
		cell.receiveRewardHandler.add({this, &ConsortiumSponsorView::receiveReward});
	}
	sponsors->arrange();
}

void ConsortiumSponsorView::receiveReward(ConsortiumSponsorCell& cell) {
	if (currentPlayer().hasReceiveConsortiumReward) return closeOffer();
	start("collect", collect(cell.consortium.id, cell.cellRewardDetails));
}

Routine ConsortiumSponsorView::collect(std::int64_t consortiumId, std::vector<RewardDetail> rewards) {
	Answer<VhDataChangeResponse> paid(
		Net::URL_RECEIVE_CONSORTIUM_REWARD, {{"consortiumId", std::to_string(consortiumId)}});
	co_await paid;
	if (!paid->success) co_return;
	MainController::instance().showRewardAnimation(rewards, 0);
	closeOffer();
	markTabs();
}

void ConsortiumSponsorView::closeOffer() {
	for (auto* cell : sponsors->node().getAllBelow<ConsortiumSponsorCell>()) cell->changeReceiveStatus(false);
}
