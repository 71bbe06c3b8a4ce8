#include "game/screens/arena/ArenaRewardView.h"

#include "game/app/MainController.h"
#include "game/data/competition/PvpRewardDao.h"
#include "game/net/Answer.h"
#include "game/net/Net.h"
#include "game/net/TypedResponse.h"
#include "game/screens/arena/ArenaRewardCell.h"

Routine ArenaRewardView::initView() {
	rankLabel->setText(arenaReward ? std::to_string(arenaReward->arenaRanking) : "-");
	receiveButton->setUsable(arenaReward && !arenaReward->receiveReward);
	const ArenaRewardCell* own = nullptr;
	const auto rewards = DaoManager::pvpRewardDao->listArenaRewards();
	for (const PvpReward& reward : rewards) {
		auto& cell = Layout::create<ArenaRewardCell>("Prefabs/arenaRewardCell", &table->node());
		cell.init(reward);
		cell.showRank(reward, reward.id == rewards.front().id);
		if (!arenaReward || arenaReward->arenaRanking < reward.beginRank || arenaReward->arenaRanking > reward.endRank)
			continue;
		cell.markAsOwn();
		currentPvpReward = reward;
		own = &cell;
	}
	table->arrange();
	co_await nextFrame();
	if (own) scrollTo(*own, int(rewards.size()));
}

// Scrolls the cell to the left edge, or as far as the list goes.
void ArenaRewardView::scrollTo(const ArenaRewardCell& cell, int cells) {
	const float width = table->cellWidth, view = scrollView->clipArea().width, list = width * float(cells);
	const float place = cell.node().position().x - width / 2;
	const float target = view < list - place ? -place : view - list;
	scrollView->springTo({target, scrollView->node().position().y}, 8);
}

Routine ArenaRewardView::toReceiveArenaReward() {
	receiveButton->setUsable(false);
	Answer<VhDataChangeResponse> received(Net::URL_RECEIVE_ARENA_REWARD, FormFields{});
	co_await received;
	if (!received->success) {
		receiveButton->setUsable(true);
		co_return;
	}
	if (currentPvpReward) MainController::instance().showRewardAnimation(currentPvpReward->rewardId, 0);
	receiveRewardHandler();
}
