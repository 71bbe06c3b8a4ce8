#pragma once

#include "game/app/display/Amount.h"
#include "game/data/competition/LeaguePhaseRankView.h"
#include "game/screens/league/LeagueTeam.h"

// A team in the table of the qualifier.
class LeagueQualifierRankCell : public Component {
public:
	void init(const LeaguePhaseRankView& rank, std::int32_t index) {
		constexpr std::int32_t medals = 3;
		topSprite->setActive(index < medals);
		if (index < medals) topSprite->setSprite("top_" + std::to_string(index + 1));
		ranking->setText(std::to_string(index + 1));
		team->show(rank);
		integral->setText(countText("league.phase.qualifier.integral", rank.integral));
		matchTimes->setText(interfaceText("league.phase.qualifier.match.times", rank.matchIndex - 1));
	}

private:
	BIND(LeagueQualifierRankCell, topSprite, ranking, team, integral, matchTimes)

	Ref<Sprite> topSprite;
	Ref<LeagueTeam> team;
	Ref<Label> ranking, integral, matchTimes;
};
