#pragma once

#include "game/data/config/GameData.h"
#include "game/data/growth/DevilTrain.h"
#include "game/data/growth/UserDevilTrain.h"
#include "game/data/player/User.h"

#include <algorithm>
#include <cstdint>

// Devil training: at each gate the footballer chooses one of several circles, two of which lead on.
struct DevilTraining {
	static constexpr std::int32_t goodCircles = 2;

	static std::int32_t circlesLeft(const DevilTrain& gate, const UserDevilTrain& run) {
		return std::max(gate.chooseCount - run.filterCount, goodCircles);
	}
	static bool canFilter(const DevilTrain& gate, const UserDevilTrain& run) {
		return gate.chooseCount - run.filterCount > goodCircles;
	}
	static std::int32_t runsLeft(const User& user, const GameData& data) {
		return data.maxDevilTrainCount - user.todayDevilTrainCount;
	}
	static std::int32_t meditationsLeft(const User& user, const GameData& data) {
		return data.freeTiwuCount + user.todayBuyTiwuCount - user.todayTiwuCount;
	}
};
