#pragma once

#include <cstddef>
#include <string>

namespace engine {

// What isn't in the source: hosts, and the keys that game and host share. Saved games are bound to them, so they are in
// settings.ini beside those, or in the file that TOUCHLINE_SETTINGS names, one "key = value" per line. Any number of
// threads and programs may read at once.
class Settings {
public:
	static std::string text(const std::string& key, const std::string& fallback = "");
	// A key of that many lower-case letters. It is made at random and written down when it is first asked for.
	static std::string secret(const std::string& key, std::size_t length);

	static std::string path();
};

} // namespace engine
