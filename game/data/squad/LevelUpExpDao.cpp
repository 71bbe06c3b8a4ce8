#include "game/data/squad/LevelUpExpDao.h"

TABLE(LevelUpExp, .group = TableGroup::GameData, .indexes = {"qualityType, level"})

std::optional<LevelUpExp> LevelUpExpDao::getlevelUpExpByQualityTypeAndLevel(
	const std::string& qualityType, std::int64_t level) const {
	return getCachObject<LevelUpExp>("select * from LevelUpExp where qualityType=? and level=?", qualityType, level);
}

std::optional<LevelUpExp> LevelUpExpDao::getlevelUpExpByQualityTypeAndExp(
	const std::string& qualityType, std::int64_t exp) const {
	return getCachObject<LevelUpExp>(
		"select * from LevelUpExp where qualityType=? and lowExp<=? order by level desc limit 1", qualityType, exp);
}
