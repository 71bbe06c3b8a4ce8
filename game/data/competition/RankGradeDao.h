#pragma once

#include "game/data/competition/RankGrade.h"
#include "game/data/database/TableDao.h"

#include <cstdint>
#include <optional>

class RankGradeDao : public TableDao<RankGrade> {
public:
	std::optional<RankGrade> getByRankLevel(std::int32_t rankLevel) const;
};
ACCESS(RankGradeDao, rankGradeDao)
