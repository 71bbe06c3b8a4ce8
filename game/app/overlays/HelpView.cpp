#include "game/app/overlays/HelpView.h"

#include "game/data/config/RuleDao.h"

BOUND_MEMBERS(HelpView, helpDes, scrollView)
BOUND_HANDLERS(HelpView, clickClose)

void HelpView::show(const std::string& ruleName) {
	setActive(true);
	this->ruleName = ruleName;
	const auto rule = DaoManager::ruleDao->getReuleByName(ruleName);
	helpDes->setText(rule ? rule->localizedRuleDesc() : "");
	scrollView->springTo({0, -30}, 100);
}

void HelpView::clickClose() {
	helpDes->setText("");
	setActive(false);
}
