#pragma once

#include "game/data/database/CachObject.h"

#include <string>

// The help of a screen.
struct Rule : CachObject {
	std::string name;
	std::string ruleDes; // message key
	FIELDS(Rule, name, ruleDes)
	SIGNED(name)

	std::string localizedRuleDesc() const { return localized(ruleDes); }
};
