#pragma once

#include "game/net/DataLoads.h"

#include <cstdint>

// The game plays on a copy of the player's rows. This keeps it in step with the server's, whatever becomes of answers:
//
//	one tells a change                   it is stored, and counted in `User.version`, as the server counts it
//	one is lost, or can't be stored      `miss`: the player is loaded with the next one, even in a later session
//	one comes after a later one          that had newer rows: this one isn't stored, and the player is loaded
//	one is for whoever played before     it isn't stored
//	the counts lie more than ten apart   changes never came, or no answer can tell them: the player is loaded
//	something changes during a load      the load isn't stored but asked for again
//	something is left in the `Outbox`    a load would undo it, and waits until it is sent
//
// What is pressed again after a lost answer is carried out once; see `RequestNumber`.
class PlayerCopy {
public:
	// Loads all of the player, and continues with the refresh.
	static engine::Routine load(bool showLoadingView, DataLoads::Finished finished = {});
	static engine::Routine catchUp(); // the same, if the copy lacks something

	static void miss(); // something may have changed on the server only
	static bool lacksSomething();

	// A login tells the server how far the copy has come, and hears how far the server is.
	static std::int64_t knownVersion();
	static bool isOutdated(std::int64_t userId, std::int64_t version);

	// The number of changes that the server may be ahead before the player's data is loaded in full instead of
	// refreshed; one less at a login.
	static constexpr std::uint32_t DATA_REFRESH_VERSION_RANGE = 10;
	// The number of changes between two counts. Safe with any numbers that a server may send.
	static std::uint64_t changesBetween(std::int64_t one, std::int64_t other) {
		const std::uint64_t difference = std::uint64_t(one) - std::uint64_t(other);
		return one > other ? difference : 0 - difference;
	}
};
