#include "game/screens/ranking/RankingMatchCell.h"

#include "game/app/MainController.h"
#include "game/app/VHConstanString.h"
#include "game/app/roles/OtherTeam.h"

void RankingMatchCell::initCell(const PvpUserWithRank& user, std::int32_t place) {
	pvpUserWithRank = user;
	index = place;
	sectionWithStarView->init(user.getGrade());
	teamName->setText(user.teamName);
	fightCapacity->setText(std::to_string(user.totalFightCapacity));
	ranking->setText(std::to_string(place));
	rankScore->setText(std::to_string(user.rankScore));
}

void RankingMatchCell::clickInfo() {
	if (auto* team = MainController::instance().popViewAs<OtherTeam>(VHConstanString::VIEW_RANK_DETAIL))
		team->preInit(pvpUserWithRank, index);
}
