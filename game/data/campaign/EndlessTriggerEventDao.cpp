#include "game/data/campaign/EndlessTriggerEventDao.h"

#include "game/data/database/DaoManager.h"

TABLE(EndlessTriggerEvent, .group = TableGroup::GameData, .indexes = {"id"})
ACCESS_OBJECT(EndlessTriggerEventDao, endlessTriggerEventDao)

std::optional<EndlessTriggerEvent> EndlessTriggerEventDao::getById(std::int64_t id) const {
	return getCachObject<EndlessTriggerEvent>("select * from EndlessTriggerEvent where id=?", id);
}
