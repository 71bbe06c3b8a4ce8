#pragma once

#include "game/screens/arena/ArenaTeam.h"

// A team with its place at the end of an arena season.
class ArenaLastRankCell : public ArenaTeam {
public:
	void init(const PvpUserWithArena& team);

private:
	BIND(ArenaLastRankCell, background, rankSprite, ranking, integral)

	Ref<Sprite> background, rankSprite;
	Ref<Label> ranking, integral;
};
