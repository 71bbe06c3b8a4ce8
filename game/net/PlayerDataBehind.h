#pragma once

struct User;

// An answer that was lost or could not be stored may have changed the player on the server only. That is noted, and the
// next answer that is stored loads the player's data anew: also in a later session.
class PlayerDataBehind {
public:
	static void set();
	static void reset(const User& player); // he has been loaded, with the server's changes up to his version
	static bool isSet();
	static bool isLoaded(const User& player); // his last load brought that version, or a later one

	// Something has come, or was lost, since the last load was sent, which may be older than that.
	static inline bool hasMovedOn = false;
};
