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

// The versions of the server's data, as it reports them at a login and with every change.
struct ServerVersions {
	std::int64_t gameDataVersion = 0;
	std::int64_t rewardVersion = 0;
	std::int64_t activityVersion = 0;
	std::int64_t newsVersion = 0;
	std::int64_t userId = 0;
	std::int64_t version = 0; // of that player's data

	template <class Told>
	static ServerVersions of(const Told& told, std::int64_t userId) {
		return {told.gameDataVersion, told.rewardVersion, told.activityVersion, told.newsVersion, userId, told.version};
	}
};

// Brings the local tables up to date with the server's. Every load continues with those after it: the game's tables,
// rewards, activities, the player and, last, the refresh that sets the clock. The first failure ends the chain;
// whatever it has stored by then stays.
class DataLoads {
public:
	// The number of changes that the server may be ahead before the player's data is loaded in full instead of
	// refreshed; one less at a login.
	static constexpr std::uint32_t DATA_REFRESH_VERSION_RANGE = 10;

	// The number of changes between two counts. Safe with any numbers that a server may send.
	static std::uint64_t changesBetween(std::int64_t one, std::int64_t other) {
		const std::uint64_t difference = std::uint64_t(one) - std::uint64_t(other);
		return one > other ? difference : 0 - difference;
	}
	static std::int64_t counted(std::int64_t version, std::int64_t changes) {
		return std::int64_t(std::uint64_t(version) + std::uint64_t(changes));
	}

	using Finished = std::function<void(const LoadResult&)>; // called once, at the end of the chain

	enum class Load : std::uint8_t { GameData, Rewards, Activities, Player, Refresh };
	// The first load, from `first` on, whose local tables are out of date; it continues with the others by itself. If
	// all are up to date it is the refresh, which can catch up on `refreshed` changes of the player.
	static Load due(const ServerVersions& server, Load first = Load::GameData,
		std::uint64_t refreshed = DATA_REFRESH_VERSION_RANGE);
	static engine::Routine run(Load load, const ServerVersions& server, Finished finished = {});
	static bool newsAreDue(const ServerVersions& server);

	// All tables in one script or, if the server has none, in steps.
	static engine::Routine loadGameData(
		std::int64_t gameDataVersion, std::int64_t rewardVersion, std::int64_t activityVersion, Finished finished = {});
	static engine::Routine loadGameDataSteps(std::int64_t gameDataVersion, std::int32_t step, Finished finished = {});
	static engine::Routine loadRewardData(
		std::int64_t rewardVersion, std::int64_t activityVersion, Finished finished = {});
	static engine::Routine loadActivityData(std::int64_t activityVersion, Finished finished = {});
	static engine::Routine loadUserData(bool showLoadingView, Finished finished = {});
	static engine::Routine refreshUserInfo(Finished finished = {});

	// Loads the player if the game knows that it has missed a change; see PlayerDataBehind.
	static engine::Routine catchUp();

	static engine::Routine loadNewsData(Finished finished = {}); // not part of the chain
};
