#include "game/data/squad/TollgateFootballerCardDao.h"

#include "game/data/database/DaoManager.h"

TABLE(TollgateFootballerCard, .group = TableGroup::GameData, .indexes = {"id"})
ACCESS_OBJECT(TollgateFootballerCardDao, tollgateFootballerCardDao)

std::optional<TollgateFootballerCard> TollgateFootballerCardDao::getById(std::int64_t id) const {
	return getCachObject<TollgateFootballerCard>("select * from TollgateFootballerCard where id=?", id);
}
