#include "game/screens/growth/SelectFootballerCell.h"

void SelectFootballerCell::show(const UserFootballerWithCard& footballer) {
	SelectUpdatePrefab::show(footballer);
	canAwakeObject->setActive(footballer.canEvolve());
}
