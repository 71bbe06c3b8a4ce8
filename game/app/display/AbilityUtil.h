#pragma once

#include <string>

// The names of a footballer's six abilities.
class AbilityUtil {
public:
	static std::string getAbilityDescriptionName(const std::string& ability); // empty for an unknown one
};
