#include "game/screens/ranking/DataRankingCell.h"

#include "game/app/MainController.h"
#include "game/app/VHConstanString.h"
#include "game/app/roles/OtherTeam.h"

void DataRankingCell::init(const PvpUserWithDataRanking& team) {
	puwa = team;
	teamIcon->setSprite(team.icon);
	teamIconBg->setSprite(team.iconBg);
	name->setText(team.teamName);
	section->init(team.grade);
	ranking->setText(std::to_string(team.ranking));
	statisticsValue->setText(std::to_string(team.statisticsValue));
	const bool hasMedal = team.ranking < 4; // and the medal shows the number
	ranking->setActive(!hasMedal);
	rankingBg->setSprite(hasMedal ? "last_rank_" + std::to_string(team.ranking) : "");
	recordBg->setSprite(hasMedal ? "last_rank_bg_" + std::to_string(team.ranking) : "last_rank_bg");
}

void DataRankingCell::clickDetail() {
	if (auto* team = MainController::instance().popViewAs<OtherTeam>(VHConstanString::VIEW_RANK_DETAIL))
		team->preInit(puwa.userId);
}
