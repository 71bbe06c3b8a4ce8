#include "game/data/growth/ExperimentPriceDao.h"

#include "game/data/database/DaoManager.h"

TABLE(ExperimentPrice, .group = TableGroup::GameData, .indexes = {"id"})
ACCESS_OBJECT(ExperimentPriceDao, experimentPriceDao)

std::optional<ExperimentPrice> ExperimentPriceDao::getRecordById(std::int64_t id) const {
	return getCachObject<ExperimentPrice>("select * from ExperimentPrice where id=?", id);
}
