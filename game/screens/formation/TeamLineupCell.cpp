#include "game/screens/formation/TeamLineupCell.h"

#include "game/screens/formation/TeamLineupView.h"

void TeamLineupCell::onStart() {
	for (const auto& label : nameLabels) label->setText(userFormationView.name);
}

void TeamLineupCell::changeCommonState() {
	commonState->setActive(true);
	lockState->setActive(false);
}

void TeamLineupCell::changeLockState() {
	commonState->setActive(false);
	lockState->setActive(true);
}

void TeamLineupCell::changeHighlineState(bool isHighline) {
	highlineState->setActive(isHighline);
}

void TeamLineupCell::selectLineup() {
	teamLineupView->selectLineup(*this);
}
