#include "game/screens/growth/SelectFootballerCell.h"

void SelectFootballerCell::initCell() {
	SelectUpdatePrefab::initCell();
	canAwakeObject->setActive(footballer.canEvolve());
}
