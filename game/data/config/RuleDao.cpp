#include "game/data/config/RuleDao.h"

TABLE(Rule, .group = TableGroup::GameData, .indexes = {"name"})

std::optional<Rule> RuleDao::getReuleByName(const std::string& name) const {
	return getCachObject<Rule>("select * from Rule where name=?", name);
}
