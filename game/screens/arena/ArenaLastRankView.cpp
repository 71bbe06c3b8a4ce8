#include "game/screens/arena/ArenaLastRankView.h"

#include "game/data/player/CurrentPlayer.h"
#include "game/net/Answer.h"
#include "game/net/Net.h"
#include "game/net/responses/Arena.h"
#include "game/screens/arena/ArenaLastRankCell.h"

void ArenaLastRankView::init(const std::optional<ArenaReward>& arenaReward, const std::optional<UserRank>& userRank) {
	const User user = currentPlayer();
	icon->setSprite(user.icon);
	iconBg->setSprite(user.iconBg);
	level->setText(std::to_string(user.level));
	teamName->setText(user.teamName);
	section->init(userRank ? userRank->grade : 0);
	const ArenaReward last = arenaReward.value_or(ArenaReward());
	myRanking->setText(std::to_string(last.arenaRanking));
	myIntegral->setText(last.integral > 0 ? std::to_string(last.integral) : "-");
}

// Adds one team a frame.
Routine ArenaLastRankView::loadLastArena() {
	Answer<ArenaLastRankResponse> ranking(Net::URL_ARENA_LAST_RANK, FormFields{});
	co_await ranking;
	retry->setActive(!ranking->success);
	if (!ranking->success) co_return;
	emptyTip->setActive(ranking->data.pvpUserWithArenaList.empty());
	for (const PvpUserWithArena& team : ranking->data.pvpUserWithArenaList) {
		Layout::create<ArenaLastRankCell>("Prefabs/arenaLastRankCell", &table->node()).init(team);
		table->arrange();
		co_await nextFrame();
	}
}
