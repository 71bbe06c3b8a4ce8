#pragma once

#include <string>

// Leads to a feature by the name of its screen, however that screen opens: alone, over the one that owns it, or as a
// tab of the activity hub.
class ForwardUtil {
public:
	static void forward(const std::string& viewName);
	static void forwardGotoViewAndPopView(const std::string& gotoViewName, const std::string& popViewName);
};
