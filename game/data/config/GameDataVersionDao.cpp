#include "game/data/config/GameDataVersionDao.h"

TABLE(GameDataVersion, .group = TableGroup::GameData, .hasOneRow = true, .keeps = "dataVersion")

std::optional<GameDataVersion> GameDataVersionDao::getGameDataVersion() const {
	return getCachObject<GameDataVersion>("select * from GameDataVersion");
}
