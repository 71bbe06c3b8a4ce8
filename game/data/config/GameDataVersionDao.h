#pragma once

#include "game/data/config/GameDataVersion.h"
#include "game/data/database/TableDao.h"

#include <optional>

// `update` leaves the version of the configuration as it is: a new configuration brings a new row.
class GameDataVersionDao : public TableDao<GameDataVersion> {
public:
	std::optional<GameDataVersion> getGameDataVersion() const;
};
ACCESS(GameDataVersionDao, gameDataVersionDao)
