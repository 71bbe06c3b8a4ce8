#include "game/data/rules/FootballerGrowth.h"

#include "game/data/player/TeamLevelDao.h"
#include "game/data/squad/FightCapacityPositionRateDao.h"
#include "game/data/squad/LevelUpExpDao.h"
#include "game/data/squad/UserFootballerWithCard.h"

#include <algorithm>
#include <limits>

std::optional<FootballerGrowth> growthBy(
	const UserFootballerWithCard& footballer, std::int64_t exp, std::int64_t ceiling) {
	const LevelUpExpDao& levels = *DaoManager::levelUpExpDao;
	const auto present = levels.getlevelUpExpByQualityTypeAndLevel(footballer.qualityType, footballer.level);
	if (!present) return std::nullopt;
	const std::int64_t before = present->lowExp + footballer.levelExp;

	auto reached = levels.getlevelUpExpByQualityTypeAndExp(footballer.qualityType, before + exp);
	FootballerGrowth result;
	result.reachesCeiling = !reached || reached->level >= ceiling;
	if (result.reachesCeiling) {
		reached = levels.getlevelUpExpByQualityTypeAndLevel(footballer.qualityType, ceiling);
		if (!reached) return std::nullopt;
		exp = std::max<std::int64_t>(reached->lowExp - before, 0);
	}
	result.reached = *reached;
	result.exp = exp;
	result.totalExp = before + exp;

	result.gains = gainsOfLevels(footballer, reached->level - footballer.level);
	const auto rates = DaoManager::fightCapacityPositionRateDao->getRecordByPosition(footballer.position);
	if (rates)
		result.fightCapacity = fightCapacity(*rates, abilitiesOf(footballer) + result.gains) - footballer.fightCapacity;
	return result;
}

std::optional<FootballerGrowth> growthTo(const UserFootballerWithCard& footballer, std::int64_t level) {
	return growthBy(footballer, std::numeric_limits<std::int32_t>::max(), level);
}

Abilities gainsOfLevels(const UserFootballerWithCard& footballer, std::int64_t levels) {
	return {double(footballer.agilityLevelUp * levels), double(footballer.strengthLevelUp * levels),
		double(footballer.techniqueLevelUp * levels), double(footballer.defenseLevelUp * levels),
		double(footballer.fightingLevelUp * levels), double(footballer.physicalPowerLevelUp * levels)};
}

std::int64_t footballerLevelLimit(std::int32_t teamLevel) {
	const auto level = DaoManager::teamLevelDao->getByLevel(teamLevel);
	return level ? level->footballerLevelLimit : 0;
}

std::int64_t levelCeiling(const UserFootballerWithCard& footballer, std::int32_t teamLevel) {
	return std::min(footballerLevelLimit(teamLevel), footballer.maxLevel);
}
