#pragma once

#include "game/net/TypedResponse.h"
#include "game/net/responses/Rewards.h"

#include <cstdint>
#include <string>

// Matches of the campaign.

struct TollgateStartResponseData {
	std::int64_t userLegendTollgateRecordId = 0; // the match, for the report of its end
	std::optional<DataChangeResponseData> changeResult;
	FIELDS(TollgateStartResponseData, userLegendTollgateRecordId, changeResult)
};
struct TollgateStartResponse : TypedResponse<TollgateStartResponseData> {};

struct TollgateFinishedResponseData {
	std::int32_t myScore = 0; // goals
	std::int32_t opponentScore = 0;
	std::int32_t score = 0;
	std::int32_t starLevel = 0;
	std::string gameFinishType; // "NORMAL", "SKIP" or "ABANDON"
	std::optional<DataChangeResponseData> changeResult;
	std::optional<RewardResultResponseData> rewardResult;
	FIELDS(TollgateFinishedResponseData, myScore, opponentScore, score, starLevel, gameFinishType, changeResult,
		rewardResult)

	bool isWin() const { return opponentScore < myScore; }
	bool isLose() const { return myScore < opponentScore; }
	bool isDraw() const { return myScore == opponentScore; }
};
struct TollgateFinishedResponse : TypedResponse<TollgateFinishedResponseData> {
	static constexpr std::int32_t codeWithoutAnswer = CODE_FAILED_NOT_SHOW_TOAST_ON_CLIENT;
};

struct TollgateSweepResponseData {
	std::optional<DataChangeResponseData> changeResult;
	RewardResultResponseData rewardResult;
	FIELDS(TollgateSweepResponseData, changeResult, rewardResult)
};
struct TollgateSweepResponse : TypedResponse<TollgateSweepResponseData> {};
