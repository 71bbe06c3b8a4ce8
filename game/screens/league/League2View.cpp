#include "game/screens/league/League2View.h"

void League2View::showWinners() {
	constexpr std::size_t pairs = 2;
	for (std::size_t pair = 0; pair < pairs; ++pair) {
		const std::size_t first = 2 * pair, second = first + 1;
		const auto outcome = outcomeOf(pair);
		for (const std::size_t place : {first, second}) waits[place]->setActive(!outcome);
		if (outcome) {
			places[first]->show(data.groups[outcome->winner]);
			places[second]->show(data.groups[outcome->loser]);
		} else {
			places[first]->hide();
			places[second]->hide();
		}
	}
}

// The second pair plays for third place.
void League2View::celebrate(std::size_t pair) {
	constexpr std::size_t medals = 3;
	const auto outcome = outcomeOf(pair);
	if (!outcome) {
		if (pair == 0) celebratePhase(league.phaseIndex);
		return;
	}
	const std::size_t place = 2 * pair + (isOwn(data.groups[outcome->winner].userId) ? 0 : 1);
	if (place < medals) celebrateMedal(place);
}
