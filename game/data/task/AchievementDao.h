#pragma once

#include "game/data/database/TableDao.h"
#include "game/data/task/Achievement.h"

#include <cstdint>
#include <optional>

class AchievementDao : public TableDao<Achievement> {
public:
	std::optional<Achievement> getById(std::int64_t id) const;
};
ACCESS(AchievementDao, achievementDao)
