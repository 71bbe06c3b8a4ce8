#pragma once

#include "game/app/Toolkit.h"

#include <cstdint>
#include <string>

// A team of the league: its crest and name. The player's own is green.
class LeagueTeam : public Component {
public:
	template <class Team>
	void show(const Team& team) {
		show(team.userId, team.teamName, team.icon, team.iconBg);
	}
	void hide() { content->setActive(false); }
	Node& crest() { return iconBg->node(); }

	// For two teams that play each other.
	void showOutcome(bool hasWon); // the loser is grey
	void showNoOutcome();

private:
	BOUND(LeagueTeam)

	void show(std::int64_t userId, const std::string& name, const std::string& icon, const std::string& iconBg);

	Ref<Node> content; // hidden while the team isn't known
	Ref<Sprite> icon, iconBg;
	Ref<Node> ownPlate; // a dark plate behind the name of the player's own team, in layouts on light ground
	Ref<Label> teamName;
	Ref<Node> win, lose; // shown once there is a winner
};
