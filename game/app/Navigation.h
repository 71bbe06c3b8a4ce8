#pragma once

#include <string>
#include <vector>

// The way back: the names of the base screens that led here. The first one is always the home screen. No way leads back
// into a match, which is over once the player leaves it.
class Navigation {
public:
	// Notes that a base screen has opened. Closing it leads to `returnBackViewName`, by default to the previous one.
	void arrive(const std::string& viewName, const std::string& returnBackViewName = {});
	// Where closing the current base screen leads.
	const std::string& back() const;
	const std::vector<std::string>& names() const { return history; }

private:
	void cutAt(const std::string& viewName);

	std::vector<std::string> history{"welcome"};
};
