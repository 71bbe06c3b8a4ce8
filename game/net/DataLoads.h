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

// What the server has, as it tells at a login and with every change.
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

// Brings the local tables in step with the server's. Every load goes on with those that come after it, from the game's
// tables over rewards and activities to the player, and ends with the refresh that sets the clock. At the first failure
// the chain ends; what it has stored until then stays.
class DataLoads {
public:
	// So many changes the server may be ahead before the player's data is loaded whole instead of refreshed; at a login
	// one less.
	static constexpr std::uint32_t DATA_REFRESH_VERSION_RANGE = 10;

	// So many changes lie between two counts, whatever numbers a server has sent.
	static std::uint64_t changesBetween(std::int64_t one, std::int64_t other) {
		const std::uint64_t difference = std::uint64_t(one) - std::uint64_t(other);
		return one > other ? difference : 0 - difference;
	}
	static std::int64_t counted(std::int64_t version, std::int64_t changes) {
		return std::int64_t(std::uint64_t(version) + std::uint64_t(changes));
	}

	using Finished = std::function<void(const LoadResult&)>; // called once, at the end of the chain

	enum class Load : std::uint8_t { GameData, Rewards, Activities, Player, Refresh };
	// The first of them, beginning with `first`, whose tables here are older than the server's: one is enough, since it
	// goes on with the others. With all in step it is the refresh, which makes good so many changes of the player.
	static Load due(const ServerVersions& server, Load first = Load::GameData,
		std::uint64_t refreshed = DATA_REFRESH_VERSION_RANGE);
	static engine::Routine run(Load load, const ServerVersions& server, Finished finished = {});
	static bool newsAreDue(const ServerVersions& server);

	// All tables in one script; where the server has none, in steps.
	static engine::Routine loadGameData(
		std::int64_t gameDataVersion, std::int64_t rewardVersion, std::int64_t activityVersion, Finished finished = {});
	static engine::Routine loadGameDataSteps(std::int64_t gameDataVersion, std::int32_t step, Finished finished = {});
	static engine::Routine loadRewardData(
		std::int64_t rewardVersion, std::int64_t activityVersion, Finished finished = {});
	static engine::Routine loadActivityData(std::int64_t activityVersion, Finished finished = {});
	static engine::Routine loadUserData(bool showLoadingView, Finished finished = {});
	static engine::Routine refreshUserInfo(Finished finished = {});

	// Loads the player where the game knows that it lacks something of him: see PlayerDataBehind.
	static engine::Routine catchUp();

	static engine::Routine loadNewsData(Finished finished = {}); // for itself
};
