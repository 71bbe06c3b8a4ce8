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

	// Where two teams play each other.
	void showOutcome(bool hasWon); // who lost is grey
	void showNoOutcome();

private:
	BOUND(LeagueTeam)

	void show(std::int64_t userId, const std::string& name, const std::string& icon, const std::string& iconBg);

	Ref<Node> content; // hidden while it isn't known who it is
	Ref<Sprite> icon, iconBg;
	Ref<Node> ownPlate; // dark, below the name of the player's own, where the ground isn't dark itself
	Ref<Label> teamName;
	Ref<Node> win, lose; // marks, where there is a winner
};
