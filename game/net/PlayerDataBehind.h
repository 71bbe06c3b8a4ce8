#pragma once

struct User;

// An answer that was lost or could not be stored may have changed the player on the server only. That is noted, and the
// next answer that is stored reloads the player's data, even in a later session.
class PlayerDataBehind {
public:
	static void set();
	static void reset(const User& player); // the player was loaded, with the server's changes up to that version
	static bool isSet();
	static bool isLoaded(const User& player); // the last load brought that version or a later one

	// A change has arrived or was lost since the last load was requested, so what the load brings may be out of date.
	static inline bool hasMovedOn = false;
};
