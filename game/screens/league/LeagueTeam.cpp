#include "game/screens/league/LeagueTeam.h"

#include "game/app/display/ColorUtils.h"
#include "game/data/player/CurrentPlayer.h"

BOUND_MEMBERS(LeagueTeam, content, icon, iconBg, ownPlate, teamName, win, lose)
BOUND_HANDLERS(LeagueTeam)

void LeagueTeam::show(
	std::int64_t userId, const std::string& name, const std::string& picture, const std::string& border) {
	content->setActive(true);
	teamName->setText(name);
	icon->setSprite(picture);
	iconBg->setSprite(border);
	const bool isOwn = userId == currentPlayer().id;
	if (ownPlate) ownPlate->setActive(isOwn);
	if (isOwn) teamName->color = ColorUtils::labelGreen;
}

void LeagueTeam::showOutcome(bool hasWon) {
	win->setActive(hasWon);
	lose->setActive(!hasWon);
	icon->gray = iconBg->gray = !hasWon;
	if (!hasWon) teamName->color = engine::Color::hex(0x7F93A6);
}

void LeagueTeam::showNoOutcome() {
	win->setActive(false);
	lose->setActive(false);
}
