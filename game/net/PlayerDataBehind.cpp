#include "game/net/PlayerDataBehind.h"

#include "engine/storage/Preferences.h"
#include "game/data/player/User.h"

namespace {

constexpr const char* KEY = "playerDataBehind";
std::int64_t loadedPlayer = 0, loadedVersion = 0;

} // namespace

void PlayerDataBehind::set() {
	engine::Preferences::setInt(KEY, 1);
	hasMovedOn = true;
}
void PlayerDataBehind::reset(const User& player) {
	loadedPlayer = player.id;
	loadedVersion = player.version;
	engine::Preferences::remove(KEY);
	hasMovedOn = true;
}
bool PlayerDataBehind::isSet() {
	return engine::Preferences::has(KEY);
}
bool PlayerDataBehind::isLoaded(const User& player) {
	return player.id == loadedPlayer && player.version <= loadedVersion;
}
