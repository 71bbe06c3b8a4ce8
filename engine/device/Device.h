#pragma once

#include "engine/core/Handler.h"

#include <string>
#include <vector>

namespace engine {

// The phone, or what stands in for it here: its identity, what it tells the game, and what the game asks of it.
class Device {
public:
	static std::string id();                        // stays the same for one data folder
	static void remember(const std::string& id);    // an earlier one, in case the preferences were lost
	static void showError(const std::string& text); // in a window of its own; works even before the game has one
	static void setSleepAllowed(bool allowed);      // whether the screen may go dark by itself
	static bool hasKeyboard();                      // with real keys, not one that appears on the screen

	// Reported by the window, the driver or the phone. Sound pauses while the game is in the background.
	static void pause();
	static void resume();
	static void quit();
	static bool isPaused();
	static bool isQuitting();
	static Handlers<> onPause;
	static Handlers<> onResume;
	static Handlers<> onQuit;

	// What needs the player's hands, such as a match, rests with its sounds while the window has no focus.
	static void setFocused(bool focused);
	static void setFocusNeeded(bool needed);
	static bool isResting();

	// The window's close button quits, unless a handler has something to lose: then it sets `asks` and asks the player.
	static void close();
	static Handlers<bool& /*asks*/> onClose;

	// Notifications that the phone shows later, even if the game isn't running. On a desktop they go to the log.
	struct Notification {
		std::string text;
		double dueTime; // in the clock's real time
	};
	static void notifyLater(const std::string& text, double seconds);
	static void clearNotifications();
	static const std::vector<Notification>& notifications();

	// Opens a page in the web browser. Anything but a web address is refused; without a window it is only remembered.
	static bool openAddress(const std::string& address);
	static const std::string& lastOpenedAddress();
};

} // namespace engine
