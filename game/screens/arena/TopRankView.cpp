#include "game/screens/arena/TopRankView.h"

#include "game/app/MainController.h"
#include "game/app/VHConstanString.h"
#include "game/app/roles/OtherTeam.h"

void TopRankView::init(const PvpUserWithArena& team) {
	userId = team.userId;
	icon->setSprite(team.icon);
	iconBg->setSprite(team.iconBg);
	teamName->setText(team.teamName);
	level->setText(std::to_string(team.level));
	integral->setText(std::to_string(team.integral));
	ranking->setText(std::to_string(team.arenaRanking));
	section->init(team.grade);
}

void TopRankView::clickDetail() {
	if (auto* team = MainController::instance().popViewAs<OtherTeam>(VHConstanString::VIEW_RANK_DETAIL))
		team->preInit(userId);
}
