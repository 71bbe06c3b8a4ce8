#pragma once

#include "game/data/config/GameData.h"
#include "game/data/database/TableDao.h"

#include <optional>

class GameDataDao : public TableDao<GameData> {
public:
	std::optional<GameData> getGameData() const;
};
ACCESS(GameDataDao, gameDataDao)
