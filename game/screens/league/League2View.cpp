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
