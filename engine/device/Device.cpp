#include "engine/device/Device.h"

#include "engine/audio/Audio.h"
#include "engine/cipher/Digest.h"
#include "engine/core/Clock.h"
#include "engine/core/Log.h"
#include "engine/core/Numbers.h"
#include "engine/http/Address.h"
#include "engine/storage/Preferences.h"

#include <SDL.h>

#include <string_view>

namespace engine {

namespace {

constexpr const char* idKey = "deviceId";

bool paused = false;
bool quitting = false;
bool focused = true;
bool focusNeeded = false;
std::vector<Device::Notification> waiting;
std::string openedAddress;

void updateSound() {
	Audio::setPaused(Device::isPaused() || Device::isResting());
}

bool hasWindow() {
	const char* const driver = SDL_GetCurrentVideoDriver();
	return driver && std::string_view(driver) != "dummy" && std::string_view(driver) != "offscreen";
}

} // namespace

Handlers<> Device::onPause;
Handlers<> Device::onResume;
Handlers<> Device::onQuit;
Handlers<bool&> Device::onClose;

std::string Device::id() {
	if (!Preferences::has(idKey)) Preferences::setText(idKey, toHex(randomBytes(16)));
	return Preferences::getText(idKey);
}

void Device::remember(const std::string& id) {
	if (!id.empty() && !Preferences::has(idKey)) Preferences::setText(idKey, id);
}

void Device::showError(const std::string& text) {
	SDL_ShowSimpleMessageBox(SDL_MESSAGEBOX_ERROR, "Touchline", text.c_str(), nullptr);
}

void Device::setSleepAllowed(bool allowed) {
	allowed ? SDL_EnableScreenSaver() : SDL_DisableScreenSaver();
}

bool Device::hasKeyboard() {
	return !SDL_HasScreenKeyboardSupport();
}

void Device::pause() {
	if (std::exchange(paused, true)) return;
	updateSound();
	onPause();
}

void Device::resume() {
	if (!std::exchange(paused, false)) return;
	updateSound();
	onResume();
}

void Device::quit() {
	if (!std::exchange(quitting, true)) onQuit();
}

bool Device::isPaused() {
	return paused;
}

bool Device::isQuitting() {
	return quitting;
}

void Device::setFocused(bool isFocused) {
	if (std::exchange(focused, isFocused) != isFocused) updateSound();
}

void Device::setFocusNeeded(bool isNeeded) {
	if (std::exchange(focusNeeded, isNeeded) != isNeeded) updateSound();
}

bool Device::isResting() {
	return focusNeeded && !focused;
}

void Device::close() {
	bool asks = false;
	onClose(asks);
	if (!asks) quit();
}

void Device::notifyLater(const std::string& text, double seconds) {
	waiting.push_back({text, Clock::realTime() + seconds});
	logInfo(formatText("In {0} seconds the phone would say: {1}", roundNearest<std::int64_t>(seconds), text));
}

void Device::clearNotifications() {
	waiting.clear();
}

const std::vector<Device::Notification>& Device::notifications() {
	return waiting;
}

bool Device::openAddress(const std::string& address) {
	if (!isWebAddress(address)) {
		logWarning("Only web addresses are opened, not \"" + loggedAddress(address) + "\".");
		return false;
	}
	openedAddress = address;
	logInfo("Opening " + loggedAddress(address));
	if (!hasWindow() || SDL_OpenURL(address.c_str()) == 0) return true;
	logWarning("No browser could be opened for " + loggedAddress(address) + ".");
	return false;
}

const std::string& Device::lastOpenedAddress() {
	return openedAddress;
}

} // namespace engine
