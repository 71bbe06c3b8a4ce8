#pragma once

#include "game/screens/league/LeaguePhaseView.h"
#include "game/screens/league/LeagueTeam.h"

#include <vector>

// The player's matches in a phase: those at home they play themselves, those away are played by the opponents.
class LeagueMyScheduleView : public LeaguePhaseView {
public:
	void init4Group32(const std::vector<UserLeagueView>& uls); // the player's group
	void init4Eliminate(const UserLeagueView& currentUserLeague, const UserLeagueView& opponentUserLeague);

protected:
	void showPhase() override;

private:
	static constexpr std::int32_t ELIMINATE_FIGHT_TIMES = 3;

	BIND(LeagueMyScheduleView, leagueSprite, leagueNameLabel, team, integralLabel, fightResultLabel,
		goalDifferenceLabel, homeGoalLabel, awayGoalLabel, table, groupRankObject, opponentInfoObject)
	HANDLERS(LeagueMyScheduleView, groupRank, opponentInfo)

	Routine initView();
	Routine refreshAwaryRecord();
	void groupRank();
	void opponentInfo();

	UserLeagueView currentUserLeague;
	std::vector<UserLeagueView> opponentUsers; // one for each match at home, and the same away
	std::vector<UserLeagueView> groups;        // the player's group, in the group stage

	Ref<Sprite> leagueSprite;
	Ref<LeagueTeam> team;
	Ref<Label> leagueNameLabel, integralLabel, fightResultLabel, goalDifferenceLabel, homeGoalLabel, awayGoalLabel;
	Ref<Grid> table;
	Ref<Node> groupRankObject, opponentInfoObject;
};
