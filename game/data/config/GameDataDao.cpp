#include "game/data/config/GameDataDao.h"

#include "game/data/database/DaoManager.h"

TABLE(GameData, .group = TableGroup::GameData)
ACCESS_OBJECT(GameDataDao, gameDataDao)

std::optional<GameData> GameDataDao::getGameData() const {
	return getCachObject<GameData>("select * from GameData limit 1");
}
