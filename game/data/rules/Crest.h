#pragma once

#include <string>

// What team crests are put together from: a border and a picture on it, twelve of each.
struct Crest {
	static constexpr int choices = 12;
	static std::string border(int number) { return "iconBg_" + std::to_string(number); } // from 1
	static std::string picture(int number) { return "icon_" + std::to_string(number); }

	static bool exists(const std::string& border, const std::string& picture) {
		return isOne(&Crest::border, border) && isOne(&Crest::picture, picture);
	}

private:
	static bool isOne(std::string (*name)(int), const std::string& wanted) {
		for (int number = 1; number <= choices; ++number)
			if (wanted == name(number)) return true;
		return false;
	}
};
