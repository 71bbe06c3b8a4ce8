#include "game/screens/ranking/PvpTeamPanel.h"

void PvpTeamPanel::show(const PvpUser& team) {
	icon->setSprite(team.icon);
	iconBg->setSprite(team.iconBg);
	level->setText(std::to_string(team.level));
	teamName->setText(team.teamName);
	fightCapacity->setText(std::to_string(team.fightCapacity));
	winRate->setText(team.getWinRate());
	section->init(team.grade);
}
