#include "engine/storage/Preferences.h"

#include "engine/core/Log.h"
#include "engine/core/Numbers.h"
#include "engine/json/Json.h"
#include "engine/storage/Files.h"

#include <filesystem>
#include <map>
#include <stdexcept>

namespace engine {

namespace {

using Values = std::map<std::string, std::string>;

struct Loaded {
	std::string path; // where the values came from
	Values values;
};

Loaded& loaded() {
	static Loaded file;
	const std::string path = dataFolder() + "/preferences.json";
	if (file.path != path) {
		const auto text = readFile(path);
		// The next change would replace it, and with it everything that the server doesn't know yet.
		if (!text && std::filesystem::exists(path)) throw std::runtime_error(path + " cannot be read.");
		file = {path, {}};
		if (text) {
			try {
				file.values = fromJson<Values>(*text);
			} catch (const JsonError& error) {
				logWarning(path + " is damaged and starts anew. " + error.what());
			}
		}
	}
	return file;
}

// If a choice can't be stored, the game still goes on with it.
bool change(Values values) {
	Loaded& file = loaded();
	file.values = std::move(values);
	try {
		writeFile(file.path, toJson(file.values));
		return true;
	} catch (const std::runtime_error& error) {
		logError(error.what());
		return false;
	}
}

} // namespace

bool Preferences::has(const std::string& key) {
	return loaded().values.contains(key);
}

std::int64_t Preferences::getInt(const std::string& key, std::int64_t fallback) {
	return toInt64(getText(key), fallback);
}

std::string Preferences::getText(const std::string& key, const std::string& fallback) {
	const Values& values = loaded().values;
	const auto found = values.find(key);
	return found == values.end() ? fallback : found->second;
}

void Preferences::setInt(const std::string& key, std::int64_t value) {
	setText(key, toText(value));
}

bool Preferences::setText(const std::string& key, const std::string& value) {
	Values values = loaded().values;
	values[key] = value;
	return change(std::move(values));
}

void Preferences::remove(const std::string& key) {
	Values values = loaded().values;
	if (values.erase(key) > 0) change(std::move(values));
}

} // namespace engine
