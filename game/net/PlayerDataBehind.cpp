#include "game/net/PlayerDataBehind.h"

#include "engine/storage/Preferences.h"

namespace {

constexpr const char* KEY = "playerDataBehind";

} // namespace

void PlayerDataBehind::set() {
	engine::Preferences::setInt(KEY, 1);
	hasMovedOn = true;
}
void PlayerDataBehind::reset() {
	engine::Preferences::remove(KEY);
	hasMovedOn = true;
}
bool PlayerDataBehind::isSet() {
	return engine::Preferences::has(KEY);
}
