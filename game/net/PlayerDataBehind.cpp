#include "game/net/PlayerDataBehind.h"

#include "engine/storage/Preferences.h"

namespace {

constexpr const char* KEY = "playerDataBehind";

} // namespace

void PlayerDataBehind::set() {
	engine::Preferences::setInt(KEY, 1);
}
void PlayerDataBehind::reset() {
	engine::Preferences::remove(KEY);
}
bool PlayerDataBehind::isSet() {
	return engine::Preferences::has(KEY);
}
