#include "game/data/squad/TollgateFootballerCardDao.h"

FIELDS_OF(TollgateFootballerCard, id, name, position, qualityType, head, hair, eye, body, hand, foot, sleeve,
	skillOneId, skillOneLevel, skillTwoId, skillTwoLevel, figureFootballerCardId)

TABLE(TollgateFootballerCard, .group = TableGroup::GameData, .key = "id")

std::optional<TollgateFootballerCard> TollgateFootballerCardDao::getById(std::int64_t id) const {
	return getCachObject<TollgateFootballerCard>("select * from TollgateFootballerCard where id=?", id);
}
