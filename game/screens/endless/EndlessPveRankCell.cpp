#include "game/screens/endless/EndlessPveRankCell.h"

#include "game/app/display/Amount.h"

void EndlessPveRankCell::init(const PvpUser& pvpUser, int rankingValue) {
	constexpr int medals = 3;
	fightCapacity->setText(shortAmount(pvpUser.fightCapacity));
	icon->setSprite(pvpUser.icon);
	iconBg->setSprite(pvpUser.iconBg);
	section->init(pvpUser.grade);
	level->setText(std::to_string(pvpUser.level));
	teamName->setText(pvpUser.teamName);
	ranking->setText(std::to_string(rankingValue));
	rankBg->setSprite(rankingValue <= medals ? "top_" + std::to_string(rankingValue) : "top_others");
	yesterdayTollgate->setText(std::to_string(pvpUser.maxEndlessIndex));
}
