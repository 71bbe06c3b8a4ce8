#pragma once

#include "game/data/config/Rule.h"
#include "game/data/database/TableDao.h"

#include <optional>
#include <string>

class RuleDao : public TableDao<Rule> {
public:
	std::optional<Rule> getReuleByName(const std::string& name) const;
};
ACCESS(RuleDao, ruleDao)
