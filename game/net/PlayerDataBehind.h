#pragma once

// An answer that was lost or could not be stored may have changed the player on the server only. That is noted, and the
// next answer that is stored loads the player's data anew: also in a later session.
class PlayerDataBehind {
public:
	static void set();
	static void reset(); // all has been loaded
	static bool isSet();

	// Something has come, or was lost, since the last load was sent, which may be older than that.
	static inline bool hasMovedOn = false;
};
