#include "game/data/growth/TrainEventDao.h"

#include "game/data/database/DaoManager.h"

TABLE(TrainEvent, .group = TableGroup::GameData, .indexes = {"id"})
ACCESS_OBJECT(TrainEventDao, trainEventDao)

std::optional<TrainEvent> TrainEventDao::getById(std::int64_t id) const {
	return getCachObject<TrainEvent>("select * from TrainEvent where id=?", id);
}
