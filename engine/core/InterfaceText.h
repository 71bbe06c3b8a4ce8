#pragma once

#include "engine/core/Numbers.h"

#include <string>
#include <string_view>

namespace engine {

// What the player reads for a key of assets/texts/<language>; the key itself if it has no text.
std::string interfaceText(std::string_view key);
// The same with {0}, {1} … filled in.
template <class First, class... More>
std::string interfaceText(std::string_view key, const First& first, const More&... more) {
	return formatText(interfaceText(key), first, more...);
}

// Chooses the folder of assets/texts to read; "english" by default.
void setLanguage(std::string_view language);

// A text named by its key and read only when it is used, so constants need no texts while the program starts.
struct InterfaceText {
	const char* key;

	std::string text() const { return interfaceText(key); }
	operator std::string() const { return text(); }
	friend std::string operator+(const std::string& start, InterfaceText end) { return start + end.text(); }
};

} // namespace engine
