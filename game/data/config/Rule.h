#pragma once

#include "game/data/database/CachObject.h"

#include <string>

// The help text of one screen or feature, found by name.
struct Rule : CachObject {
	std::string name;    // name of the help text
	std::string ruleDes; // message key of the help text
	FIELDS(Rule, name, ruleDes)
	SIGNED(name)

	std::string localizedRuleDesc() const { return localized(ruleDes); }
};
