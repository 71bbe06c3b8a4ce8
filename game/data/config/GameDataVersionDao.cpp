#include "game/data/config/GameDataVersionDao.h"

#include "game/data/database/DaoManager.h"

TABLE(GameDataVersion, .group = TableGroup::GameData, .hasOneRow = true, .keeps = "dataVersion")
ACCESS_OBJECT(GameDataVersionDao, gameDataVersionDao)

std::optional<GameDataVersion> GameDataVersionDao::getGameDataVersion() const {
	return getCachObject<GameDataVersion>("select * from GameDataVersion");
}
