#pragma once

#include "game/app/Toolkit.h"

#include <string>

// A footballer's family name.
inline std::string shirtName(const std::string& name) {
	return name.substr(name.find(' ') + 1);
}

// The full name, or only the family name if there is no room for more.
inline void showName(Label& label, const std::string& name) {
	label.setText(name);
	if (label.shownText() != name) label.setText(shirtName(name));
}
