#include "game/data/squad/FootballerCardDao.h"

TABLE(FootballerCard, .group = TableGroup::GameData, .key = "id")

std::optional<FootballerCard> FootballerCardDao::getById(std::int64_t id) const {
	return getCachObject<FootballerCard>("select * from FootballerCard where id=?", id);
}

std::int32_t FootballerCardDao::countAll() const {
	return scalar("select count(*) from FootballerCard");
}
