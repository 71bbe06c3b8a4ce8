#pragma once

#include "game/data/competition/League.h"
#include "game/data/competition/UserLeagueView.h"
#include "game/screens/league/LeagueTeam.h"

// One of the player's matches: how it ended, or the button to play it.
class LeagueOpponentCell : public Component {
public:
	void initCell(const League& league, bool isHomeFightType, const UserLeagueView& currentUserLeague,
		const UserLeagueView& opponentUserLeague, std::int32_t index);

private:
	BIND(LeagueOpponentCell, crownSprite, fightTypeLabel, team, fightCapacityLabel, challengeButtonObject,
		fightResultObject, waitForFightObject, fightResultFlagBgSprite, fightResultLabel, fightResultScoreLabel)
	HANDLERS(LeagueOpponentCell, startMatch)

	void initFightResult(std::int64_t myScore, std::int64_t opponentScore);
	Routine startMatch();

	std::int64_t opponentUserId = 0;
	Ref<Node> crownSprite; // at home
	Ref<LeagueTeam> team;
	Ref<Label> fightTypeLabel, fightCapacityLabel;
	Ref<Node> challengeButtonObject, fightResultObject, waitForFightObject;
	Ref<Sprite> fightResultFlagBgSprite;
	Ref<Label> fightResultLabel, fightResultScoreLabel;
};
