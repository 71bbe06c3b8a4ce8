#pragma once

#include <cstdint>

// An answer that was lost or could not be stored may have changed the player on the server only. That is noted, and the
// next answer that is stored loads the player's data anew: also in a later session.
class PlayerDataBehind {
public:
	static void set();
	static void reset(std::int64_t version); // all has been loaded, with the server's changes up to that one
	static bool isSet();
	static bool isLoaded(std::int64_t version); // that change came with the last load

	// Something has come, or was lost, since the last load was sent, which may be older than that.
	static inline bool hasMovedOn = false;
};
