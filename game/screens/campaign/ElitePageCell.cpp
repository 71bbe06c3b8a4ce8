#include "game/screens/campaign/ElitePageCell.h"

#include "game/screens/campaign/EliteTollgateCell.h"

void ElitePageCell::initCell() {
	for (const LegendTollgate& tollgate : list)
		Layout::create<EliteTollgateCell>("Prefabs/eliteTollgateCell", &grid->node()).init(tollgate);
	grid->arrange();
}
