#pragma once

#include <cstddef>
#include <string>

namespace engine {

// What belongs to this installation and stands in no source: hosts, and the keys that game, host and packaged tables
// share. The file is settings.ini in the user's configuration folder, or the one that TOUCHLINE_SETTINGS names, with one
// "key = value" a line. Saved games are bound to its keys. Any thread and any number of programs may read at once.
class Settings {
public:
	static std::string text(const std::string& key, const std::string& fallback = "");
	// A key of that many lower-case letters. It is made by chance and written down when it is first asked for.
	static std::string secret(const std::string& key, std::size_t length);

	static std::string path();
};

} // namespace engine
