#pragma once

#include <string>

// A footballer's family name, for places that have no room for all of his name.
inline std::string shirtName(const std::string& name) {
	return name.substr(name.find(' ') + 1);
}
