#include "game/screens/league/LeagueEndView.h"

void LeagueEndView::showPhase() {
	titleLabel->setText(titleOf(league));
	if (data.groups.size() < places.size()) return closeIncomplete();
	tipLabel->setText(interfaceText("league.phase.end.result", data.groups.front().teamName, league.name));
	for (std::size_t place = 0; place < places.size(); ++place) {
		places[place]->show(data.groups[place]);
		if (isOwn(data.groups[place].userId)) celebrateMedal(place);
	}
}
