#pragma once

#include "game/data/competition/UserBetRecord.h"
#include "game/data/competition/UserLeagueView.h"
#include "game/screens/league/LeagueTeam.h"

#include <optional>

// A team on the card of its group.
class TeamIconCell : public Component {
public:
	void initCell(const UserLeagueView& view, const std::optional<UserBetRecord>& betRecord) {
		team->show(view);
		alreadyBetSprite->setActive(betRecord && betRecord->targetUserId == view.userId);
	}

private:
	BIND(TeamIconCell, team, alreadyBetSprite)

	Ref<LeagueTeam> team;
	Ref<Node> alreadyBetSprite;
};
