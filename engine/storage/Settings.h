#pragma once

#include <cstddef>
#include <string>

namespace engine {

// What stands in no source: hosts, and the keys that game and host share. Saved games are bound to them, so the file is
// settings.ini beside them, or the one that TOUCHLINE_SETTINGS names, with one "key = value" a line. Any thread and any
// number of programs may read at once.
class Settings {
public:
	static std::string text(const std::string& key, const std::string& fallback = "");
	// A key of that many lower-case letters. It is made by chance and written down when it is first asked for.
	static std::string secret(const std::string& key, std::size_t length);

	static std::string path();
};

} // namespace engine
