#include "game/screens/arena/ArenaLastRankCell.h"

void ArenaLastRankCell::init(const PvpUserWithArena& team) {
	constexpr int medals = 3;
	ArenaTeam::init(team);
	const std::string place = std::to_string(team.arenaRanking);
	ranking->setText(place);
	integral->setText(team.integral > 0 ? std::to_string(team.integral) : "-");
	const bool hasMedal = team.arenaRanking <= medals;
	rankSprite->setSprite(hasMedal ? "last_rank_" + place : "");
	background->setSprite(hasMedal ? "last_rank_bg_" + place : "last_rank_bg");
}
