#include "game/screens/growth/SelectUpdatePrefab.h"

#include "engine/core/Log.h"

void SelectUpdatePrefab::show(const UserFootballerWithCard& footballer) {
	id = footballer.ufbId;
	unSelect();
	portrait->show(footballer);
	activeObject->setActive(footballer.isActive() && !hideActiveSpirte);
}

void SelectUpdatePrefab::clickUpdateCard() {
	selectdFrame->setActive(true);
	engine::logInfo("clickUpdateCardEvent:" + std::to_string(id));
	clickUpdateCardEvent(id);
}
