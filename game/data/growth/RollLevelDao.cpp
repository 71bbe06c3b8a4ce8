#include "game/data/growth/RollLevelDao.h"

TABLE(RollLevel, .group = TableGroup::GameData)

std::optional<RollLevel> RollLevelDao::getByAbilityAndLevel(const std::string& ability, std::int32_t level) const {
	return getCachObject<RollLevel>("select * from RollLevel where type=? and level=?", ability, level);
}

std::optional<RollLevelWithCondition> RollLevelDao::getRollLevelWithCondition(
	const std::string& ability, std::int32_t level, float condition) const {
	if (!(condition > 0 && condition <= 1)) return std::nullopt;
	const std::optional<RollLevel> rollLevel = getByAbilityAndLevel(ability, level);
	if (!rollLevel) return std::nullopt;
	return RollLevelWithCondition(*rollLevel, condition);
}

std::vector<RollLevelWithCondition> RollLevelDao::queryByAbility(
	const RollCost& rollCost, const std::string& ability) const {
	std::vector<RollLevelWithCondition> levels;
	std::int32_t level = 0;
	for (const float condition : {rollCost.conditionLv1, rollCost.conditionLv2, rollCost.conditionLv3})
		if (const auto found = getRollLevelWithCondition(ability, ++level, condition)) levels.push_back(*found);
	return levels;
}
