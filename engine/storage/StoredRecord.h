#pragma once

#include "engine/core/Log.h"
#include "engine/json/Json.h"
#include "engine/storage/Preferences.h"

namespace engine {

// A record, or a list of them, that the preferences keep as JSON. If it is missing or damaged, it starts as new.
template <class T>
T storedRecord(const std::string& key) {
	const std::string stored = Preferences::getText(key);
	if (stored.empty()) return {};
	try {
		return fromJson<T>(stored);
	} catch (const JsonError& damage) {
		logWarning("What was kept as " + key + " is lost: " + damage.what());
		return {};
	}
}

} // namespace engine
