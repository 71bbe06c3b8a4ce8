#include "game/data/config/RuleDao.h"

#include "game/data/database/DaoManager.h"

TABLE(Rule, .group = TableGroup::GameData, .indexes = {"name"})
ACCESS_OBJECT(RuleDao, ruleDao)

std::optional<Rule> RuleDao::getReuleByName(const std::string& name) const {
	return getCachObject<Rule>("select * from Rule where name=?", name);
}
