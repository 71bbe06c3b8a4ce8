#pragma once

#include "game/data/database/TableDao.h"
#include "game/data/squad/FootballerSkill.h"
#include "game/data/squad/FootballerSkillView.h"

#include <cstdint>
#include <optional>

class FootballerSkillDao : public TableDao<FootballerSkill> {
public:
	std::optional<FootballerSkill> getSkillById(std::int64_t id) const;
	std::optional<FootballerSkillView> getFootballerSkillById(std::int64_t id, std::int32_t level) const;
};
ACCESS(FootballerSkillDao, footballerSkillDao)
