#include "game/screens/arena/ArenaLastRankCell.h"

#include "game/app/MainController.h"
#include "game/app/VHConstanString.h"
#include "game/app/roles/OtherTeam.h"

void ArenaLastRankCell::init(const PvpUserWithArena& team) {
	constexpr int medals = 3;
	puwa = team;
	icon->setSprite(team.icon);
	iconBg->setSprite(team.iconBg);
	level->setText(std::to_string(team.level));
	teamName->setText(team.teamName);
	section->init(team.grade);
	const std::string place = std::to_string(team.arenaRanking);
	ranking->setText(place);
	integral->setText(team.integral > 0 ? std::to_string(team.integral) : "-");
	const bool hasMedal = team.arenaRanking <= medals;
	rankSprite->setSprite(hasMedal ? "last_rank_" + place : "");
	background->setSprite(hasMedal ? "last_rank_bg_" + place : "last_rank_bg");
}

void ArenaLastRankCell::clickDetail() {
	if (auto* team = MainController::instance().popViewAs<OtherTeam>(VHConstanString::VIEW_RANK_DETAIL))
		team->preInit(puwa.userId);
}
