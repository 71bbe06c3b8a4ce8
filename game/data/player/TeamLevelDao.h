#pragma once

#include "game/data/database/TableDao.h"
#include "game/data/player/TeamLevel.h"

#include <cstdint>
#include <optional>

class TeamLevelDao : public TableDao<TeamLevel> {
public:
	std::optional<TeamLevel> getByLevel(std::int32_t level) const;
	std::optional<TeamLevel> getByExp(std::int64_t exp) const;
	std::optional<TeamLevel> getFirstBySkillLevelLimit(std::int32_t skillLevelLimit) const;
	std::optional<TeamLevel> getFirstByFootballerLevelLimit(std::int32_t footballerLevelLimit) const;
};
ACCESS(TeamLevelDao, teamLevelDao)
