#include "game/screens/arena/ArenaTeam.h"

#include "game/app/MainController.h"
#include "game/app/VHConstanString.h"
#include "game/app/roles/OtherTeam.h"

void ArenaTeam::init(const PvpUserWithArena& team) {
	puwa = team;
	icon->setSprite(team.icon);
	iconBg->setSprite(team.iconBg);
	level->setText(std::to_string(team.level));
	teamName->setText(team.teamName);
	section->init(team.grade);
}

void ArenaTeam::clickDetail() {
	if (auto* team = MainController::instance().popViewAs<OtherTeam>(VHConstanString::VIEW_RANK_DETAIL))
		team->preInit(puwa.userId);
}
