#pragma once

#include "game/screens/league/LeagueBracketView.h"

#include <vector>

// The final and the match for third place, with the four places that they decide.
class League2View : public LeagueBracketView {
protected:
	void showWinners() override;
	void celebrate(std::size_t pair) override;

private:
	BIND(League2View, places, waits)

	std::vector<Ref<LeagueTeam>> places; // the best first
	std::vector<Ref<Node>> waits;        // shown instead until a pair is over
};
