#pragma once

#include "game/data/config/GameDataVersion.h"
#include "game/data/database/TableDao.h"

#include <optional>

class GameDataVersionDao : public TableDao<GameDataVersion> {
public:
	std::optional<GameDataVersion> getGameDataVersion() const;
};
