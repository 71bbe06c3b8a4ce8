#pragma once

// The players of one line stand below one another, centred on the middle; six of them stand closer together.
struct FormationColumn {
	float gap;
	float narrowGap;

	// How far above the middle a player stands, counted from the top.
	constexpr float height(int player, int players) const {
		return (float(players - 1) / 2 - float(player)) * (players > 5 ? narrowGap : gap);
	}
};
