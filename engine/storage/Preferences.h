#pragma once

#include <cstdint>
#include <string>

namespace engine {

// Small choices that the device remembers, integers and texts by key, in a file in the data folder. A change is on disk
// when the call returns; a crash leaves the old file or the new one.
class Preferences {
public:
	static bool has(const std::string& key);
	static std::int64_t getInt(const std::string& key, std::int64_t fallback = 0);
	static std::string getText(const std::string& key, const std::string& fallback = "");
	static void setInt(const std::string& key, std::int64_t value);
	static bool setText(const std::string& key, const std::string& value); // false if it only lasts until the game ends
	static void remove(const std::string& key);
};

} // namespace engine
