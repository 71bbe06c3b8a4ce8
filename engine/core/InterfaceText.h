#pragma once

#include "engine/core/Numbers.h"

#include <string>
#include <string_view>

namespace engine {

// The player's text for a key of assets/texts/<language>; the key itself where there is none.
std::string interfaceText(std::string_view key);
// The same with {0}, {1} … filled in.
template <class First, class... More>
std::string interfaceText(std::string_view key, const First& first, const More&... more) {
	return formatText(interfaceText(key), first, more...);
}

// The folder of assets/texts that is read; "english" unless another one is chosen.
void setLanguage(std::string_view language);

// A text that code names once and reads whenever it is used, so that a constant needs no text while the program starts.
struct InterfaceText {
	const char* key;

	std::string text() const { return interfaceText(key); }
	operator std::string() const { return text(); }
	friend std::string operator+(const std::string& start, InterfaceText end) { return start + end.text(); }
};

} // namespace engine
