#pragma once

#include "game/app/DialogView.h"
#include "game/data/competition/UserLeagueView.h"

#include <vector>

// The table of a group, with a bet on who will win it.
class LeagueGroup32BetView : public DialogView {
public:
	using BetHandler = Handler<std::int32_t>; // gets the group's number

	void init(const std::vector<UserLeagueView>& uls, BetHandler betHandler); // the best team first

private:
	BIND(LeagueGroup32BetView, groupIndexLabel, betTipsLabel, table, leftCoinLabel)

	void refreshView();
	void afterBetHandler();

	std::vector<UserLeagueView> uls;
	BetHandler betHandler;
	Ref<Label> groupIndexLabel, betTipsLabel, leftCoinLabel;
	Ref<Grid> table;
};
