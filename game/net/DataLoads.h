#pragma once

#include "engine/core/Routine.h"

#include <cstdint>
#include <functional>
#include <string>

// How a load and those that follow it went.
struct LoadResult {
	bool success = false;
	std::string errorMessage;
};

// The versions of the server's tables, as it reports them at a login and with every change.
struct ServerVersions {
	std::int64_t gameDataVersion = 0;
	std::int64_t rewardVersion = 0;
	std::int64_t activityVersion = 0;
	std::int64_t newsVersion = 0;

	template <class Told>
	static ServerVersions of(const Told& told) {
		return {told.gameDataVersion, told.rewardVersion, told.activityVersion, told.newsVersion};
	}
};

// Brings the local tables up to date with the server's. Every load continues with those after it: the game's tables,
// rewards, activities, the player (`PlayerCopy::load`) and, last, the refresh that sets the clock. The first failure
// ends the chain; whatever it has stored by then stays.
class DataLoads {
public:
	using Finished = std::function<void(const LoadResult&)>; // called once, at the end of the chain

	enum class Load : std::uint8_t { GameData, Rewards, Activities, Player, Refresh };
	// The first load, from `first` on, whose local tables are out of date; it continues with the others by itself. If
	// all are up to date it is the refresh, unless the player is due.
	static Load due(const ServerVersions& server, bool isPlayerDue, Load first = Load::GameData);
	static engine::Routine run(Load load, const ServerVersions& server, Finished finished = {});
	static bool newsAreDue(const ServerVersions& server);

	// All tables in one script or, if the server has none, in steps.
	static engine::Routine loadGameData(
		std::int64_t gameDataVersion, std::int64_t rewardVersion, std::int64_t activityVersion, Finished finished = {});
	static engine::Routine loadGameDataSteps(std::int64_t gameDataVersion, std::int32_t step, Finished finished = {});
	static engine::Routine loadRewardData(
		std::int64_t rewardVersion, std::int64_t activityVersion, Finished finished = {});
	static engine::Routine loadActivityData(std::int64_t activityVersion, Finished finished = {});
	static engine::Routine refreshUserInfo(Finished finished = {});

	static engine::Routine loadNewsData(Finished finished = {}); // not part of the chain
};
