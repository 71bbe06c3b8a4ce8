#pragma once

#include <string>
#include <vector>

// The way back: the names of the base screens that led here. The first one is always the home screen. No way leads back
// into a match: it is over once it was left.
class Navigation {
public:
	// A base screen has opened. `returnBackViewName` is the screen that closing it shall lead to; empty: the one before.
	void arrive(const std::string& viewName, const std::string& returnBackViewName = {});
	// Where closing the present base screen leads.
	const std::string& back() const;
	const std::vector<std::string>& names() const { return history; }

private:
	void cutAt(const std::string& viewName);

	std::vector<std::string> history{"welcome"};
};
