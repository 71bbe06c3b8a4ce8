#include "game/screens/formation/FocusPanel.h"

#include "engine/core/Text.h"
#include "game/app/display/FootballerFigure.h"
#include "game/data/squad/UserFootballer.h"

namespace {

std::string positionText(const std::string& position) {
	for (const char* known : {"GK", "DF", "MF", "FW"})
		if (position == known) return interfaceText("team.formation." + engine::toLower(position));
	return "";
}

} // namespace

void FocusPanel::show(const UserFootballer& footballer) {
	const FootballerCard& card = *footballer.footballerCard;
	content->setActive(true);
	dressFigure(*model, card);
	nameLabel->setText(card.localizedName());
	positionLabel->setText(positionText(card.position));
	nickNameLabel->setText(footballer.getNickname());
	pointLabel->setText(std::to_string(footballer.fightCapacity));
	stars->show(card.maxEvolve, footballer.evolveTimes);
	skills->show(card, footballer.skillOneLevel, footballer.skillTwoLevel);
}

void FocusPanel::clear() {
	content->setActive(false);
}
