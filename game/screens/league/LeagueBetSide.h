#pragma once

#include "game/net/responses/LeagueCup.h"
#include "game/screens/league/LeagueTeam.h"

// One of the two teams that can be bet on.
class LeagueBetSide : public Component {
public:
	void show(const UserLeagueWithOddsView& view) {
		team->show(view);
		integral->setText(std::to_string(view.integral));
		fightCapacity->setText(std::to_string(view.totalFightCapacity));
		fightResult->setText(view.getFightResult());
		betCount->setText(std::to_string(view.betCount));
		odds->setText(engine::formatText("{0:0.00}", view.odds));
	}
	void select(bool selected) { selectedSprite->setActive(selected); }
	void mark(bool hasBet) { alreadyBetSprite->setActive(hasBet); }

private:
	BIND(LeagueBetSide, team, integral, fightCapacity, fightResult, betCount, odds, selectedSprite, alreadyBetSprite)

	Ref<LeagueTeam> team;
	Ref<Label> integral, fightCapacity, fightResult, betCount, odds;
	Ref<Node> selectedSprite, alreadyBetSprite;
};
