#include "game/data/competition/RankGradeDao.h"

#include "game/data/database/DaoManager.h"

TABLE(RankGrade, .group = TableGroup::GameData, .indexes = {"rankLevel"})
ACCESS_OBJECT(RankGradeDao, rankGradeDao)

std::optional<RankGrade> RankGradeDao::getByRankLevel(std::int32_t rankLevel) const {
	return getCachObject<RankGrade>("select * from RankGrade where rankLevel=?", rankLevel);
}
