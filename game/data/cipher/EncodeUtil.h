#pragma once

#include <string>

// Signs the result of a match, so that the server can tell that the game itself reports it.
class EncodeUtil {
public:
	static std::string encode(const std::string& source);
};
