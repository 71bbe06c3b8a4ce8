#include "game/app/Navigation.h"

#include "game/app/VHConstanString.h"

#include <algorithm>

void Navigation::arrive(const std::string& viewName, const std::string& returnBackViewName) {
	if (history.back() == VHConstanString::VIEW_QIUCHANG) history.pop_back();
	const std::string& home = history.front();
	if (viewName == home || returnBackViewName == home) history.resize(1);
	if (viewName == home) return;
	cutAt(viewName);
	if (!returnBackViewName.empty() && returnBackViewName != home) {
		cutAt(returnBackViewName);
		history.push_back(returnBackViewName);
	}
	history.push_back(viewName);
}

void Navigation::cutAt(const std::string& viewName) {
	history.erase(std::find(history.begin(), history.end(), viewName), history.end());
}

const std::string& Navigation::back() const {
	return history.size() > 1 ? history[history.size() - 2] : history.front();
}
