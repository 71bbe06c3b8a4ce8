#pragma once

#include "game/data/database/TableDao.h"
#include "game/data/growth/RollCost.h"
#include "game/data/growth/RollLevelWithCondition.h"

#include <cstdint>
#include <optional>
#include <string>
#include <vector>

class RollLevelDao : public TableDao<RollLevel> {
public:
	std::optional<RollLevel> getByAbilityAndLevel(const std::string& ability, std::int32_t level) const;
	// None if the condition switches the level off.
	std::optional<RollLevelWithCondition> getRollLevelWithCondition(
		const std::string& ability, std::int32_t level, float condition) const;
	// The levels that an attribute of such a card can reach.
	std::vector<RollLevelWithCondition> queryByAbility(const RollCost& rollCost, const std::string& ability) const;
};
ACCESS(RollLevelDao, rollLevelDao)
