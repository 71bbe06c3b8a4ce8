#pragma once

#include "engine/core/Handler.h"

#include <string>
#include <vector>

namespace engine {

// The phone, or what stands in for it here: its identity, what it tells the game, and what the game asks of it.
class Device {
public:
	static std::string id();                        // stays the same for a data folder
	static void remember(const std::string& id);    // that it had, in case the preferences are lost
	static void showError(const std::string& text); // in a window of its own; works also before the game has one
	static void setSleepAllowed(bool allowed);      // whether the screen may go dark by itself
	static bool hasKeyboard();                      // one with keys to press, not one that comes up to type a text

	// The window, the driver or the phone reports these; sound rests while the game is in the background.
	static void pause();
	static void resume();
	static void quit();
	static bool isPaused();
	static bool isQuitting();
	static Handlers<> onPause;
	static Handlers<> onResume;
	static Handlers<> onQuit;

	// What needs the player's hands, as a match does, rests with its sounds while the window has no focus.
	static void setFocused(bool focused);
	static void setFocusNeeded(bool needed);
	static bool isResting();

	// The window's cross quits, unless somebody who has something to lose sets `asks` and puts a question first.
	static void close();
	static Handlers<bool& /*asks*/> onClose;

	// Notes that the phone shows later, even when the game doesn't run. On a desktop the log tells them.
	struct Notification {
		std::string text;
		double dueTime; // on the clock's real time
	};
	static void notifyLater(const std::string& text, double seconds);
	static void clearNotifications();
	static const std::vector<Notification>& notifications();

	// Opens a page in the web browser. Anything but a web address is refused; without a window it is only remembered.
	static bool openAddress(const std::string& address);
	static const std::string& lastOpenedAddress();
};

} // namespace engine
