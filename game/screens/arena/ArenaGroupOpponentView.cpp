#include "game/screens/arena/ArenaGroupOpponentView.h"

void ArenaGroupOpponentView::init(
	const PvpUserWithArena& opponent, std::int64_t power, StartArenaMatchDelegate handler) {
	puwa = opponent;
	startMatch = std::move(handler);
	icon->setSprite(opponent.icon);
	iconBg->setSprite(opponent.iconBg);
	level->setText(std::to_string(opponent.level));
	teamName->setText(opponent.teamName);
	powerCost->show("pvpPower", power);
	section->init(opponent.grade);
}
