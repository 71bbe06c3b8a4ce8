#pragma once

#include "game/app/DialogView.h"
#include "game/data/competition/ArenaReward.h"
#include "game/data/competition/PvpReward.h"

#include <optional>

class ArenaRewardCell;

// What each place at the end of an arena season brings, and the player's own reward for the last one.
class ArenaRewardView : public DialogView {
public:
	void init(const std::optional<ArenaReward>& reward) { arenaReward = reward; }
	Handlers<> receiveRewardHandler;

protected:
	void onStart() override { start("view", initView()); }

private:
	BIND(ArenaRewardView, scrollView, table, rankLabel, receiveButton)
	HANDLERS(ArenaRewardView, toReceiveArenaReward)

	Routine initView();
	void scrollTo(const ArenaRewardCell& cell, int cells);
	Routine toReceiveArenaReward();

	std::optional<ArenaReward> arenaReward;    // none if the player didn't take part
	std::optional<PvpReward> currentPvpReward; // for the player's place

	Ref<ScrollView> scrollView;
	Ref<Grid> table;
	Ref<Label> rankLabel;
	Ref<Button> receiveButton;
};
