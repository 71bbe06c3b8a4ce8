#include "game/data/competition/RankGradeDao.h"

TABLE(RankGrade, .group = TableGroup::GameData, .indexes = {"rankLevel"})

std::optional<RankGrade> RankGradeDao::getByRankLevel(std::int32_t rankLevel) const {
	return getCachObject<RankGrade>("select * from RankGrade where rankLevel=?", rankLevel);
}
