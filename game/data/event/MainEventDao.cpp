#include "game/data/event/MainEventDao.h"

TABLE(MainEvent, .group = TableGroup::GameData, .indexes = {"type"})

std::optional<MainEvent> MainEventDao::getMainEventByType(const std::string& type) const {
	return getCachObject<MainEvent>("select * from MainEvent where type=?", type);
}
