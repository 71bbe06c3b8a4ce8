#include "game/data/player/TeamLevelDao.h"

TABLE(TeamLevel, .group = TableGroup::GameData, .indexes = {"level"})

std::optional<TeamLevel> TeamLevelDao::getByLevel(std::int32_t level) const {
	return getCachObject<TeamLevel>("select * from TeamLevel where level=?", level);
}

std::optional<TeamLevel> TeamLevelDao::getByExp(std::int64_t exp) const {
	return getCachObject<TeamLevel>("select * from TeamLevel where expBegin<=? and expEnd>=?", exp, exp);
}

std::optional<TeamLevel> TeamLevelDao::getFirstBySkillLevelLimit(std::int32_t skillLevelLimit) const {
	return getCachObject<TeamLevel>(
		"select * from TeamLevel where skillLevelLimit>=? order by level asc limit 1", skillLevelLimit);
}

std::optional<TeamLevel> TeamLevelDao::getFirstByFootballerLevelLimit(std::int32_t footballerLevelLimit) const {
	return getCachObject<TeamLevel>(
		"select * from TeamLevel where footballerLevelLimit>=? order by level asc limit 1", footballerLevelLimit);
}
