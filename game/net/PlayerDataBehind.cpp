#include "game/net/PlayerDataBehind.h"

#include "engine/storage/Preferences.h"

namespace {

constexpr const char* KEY = "playerDataBehind";
std::int64_t loaded = 0;

} // namespace

void PlayerDataBehind::set() {
	engine::Preferences::setInt(KEY, 1);
	hasMovedOn = true;
}
void PlayerDataBehind::reset(std::int64_t version) {
	loaded = version;
	engine::Preferences::remove(KEY);
	hasMovedOn = true;
}
bool PlayerDataBehind::isSet() {
	return engine::Preferences::has(KEY);
}
bool PlayerDataBehind::isLoaded(std::int64_t version) {
	return version <= loaded;
}
