#include "game/data/event/MainEventDao.h"

#include "game/data/database/DaoManager.h"

TABLE(MainEvent, .group = TableGroup::GameData, .indexes = {"type"})
ACCESS_OBJECT(MainEventDao, mainEventDao)

std::optional<MainEvent> MainEventDao::getMainEventByType(const std::string& type) const {
	return getCachObject<MainEvent>("select * from MainEvent where type=?", type);
}
