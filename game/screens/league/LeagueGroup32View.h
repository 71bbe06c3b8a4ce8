#pragma once

#include "engine/layout/Placement.h"
#include "game/screens/league/LeagueGroup32Cell.h"
#include "game/screens/league/LeaguePhaseView.h"

#include <map>
#include <optional>
#include <vector>

// The group stage: eight groups of four.
class LeagueGroup32View : public LeaguePhaseView, public engine::FollowsScreen {
public:
	void followScreen() override;

protected:
	void showPhase() override;

private:
	static constexpr std::int32_t THREE_COLUMNS_CELL_WIDTH = 420;
	static constexpr std::int32_t TWO_COLUMNS_CELL_WIDTH = 500;
	static constexpr const char* FLAG_LEAGUE_BET_TIPS_PRE = "leagueBetTips_";

	BIND(LeagueGroup32View, tipsLabel, mySchedulObject, leagueNameLabel, groupTable, scrollView)
	HANDLERS(LeagueGroup32View, mySchedule)

	void loadGroup32Teams();
	void showWhatToDo();
	Routine initGroup();
	void clickCellHandler(const std::vector<UserLeagueView>& subGroupUsers);
	void afterBetHandler(std::int32_t subGroup) { group32CellMap.at(subGroup)->refreshCell(); }
	void mySchedule();

	std::map<std::int32_t, std::vector<UserLeagueView>> groupMap;
	std::map<std::int32_t, Ref<LeagueGroup32Cell>> group32CellMap;
	std::optional<UserLeagueView> currentUserLeagueView; // the player's own, if they have got this far

	Ref<Label> tipsLabel, leagueNameLabel;
	Ref<Node> mySchedulObject;
	Ref<Grid> groupTable;
	Ref<ScrollView> scrollView;
};
