#pragma once

#include "game/screens/arena/ArenaTeam.h"

// One of the best teams of the arena.
class TopRankView : public ArenaTeam {
public:
	void init(const PvpUserWithArena& team) {
		ArenaTeam::init(team);
		integral->setText(std::to_string(team.integral));
		ranking->setText(std::to_string(team.arenaRanking));
	}
	float width() const { return get<Widget>()->size().x; }

private:
	BIND(TopRankView, integral, ranking)

	Ref<Label> integral, ranking;
};
