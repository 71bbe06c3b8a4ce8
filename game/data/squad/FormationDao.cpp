#include "game/data/squad/FormationDao.h"

FIELDS_OF(Formation, id, name, desc, bodyAdd, skillAdd, powerAdd, speedAdd, defenseAdd, saveAdd, unlockLevel)

TABLE(Formation, .group = TableGroup::GameData, .key = "id")

std::optional<Formation> FormationDao::getFormationById(std::int32_t formationId) const {
	return getCachObject<Formation>("select * from Formation where id = ?", formationId);
}

std::optional<Formation> FormationDao::limitVipUnlockAll() const {
	return getCachObject<Formation>("select * from Formation order by id asc limit 1 offset 1");
}
