#pragma once

#include "game/data/campaign/EndlessTollgateReward.h"
#include "game/data/campaign/UserEndless.h"
#include "game/net/TypedResponse.h"
#include "game/net/responses/PvpUser.h"

#include <cstdint>
#include <string>
#include <vector>

// The endless challenge: one match a floor.

struct EndlessHomeResponseData {
	PvpUser pvpUser; // the player's own line of the ranking
	UserEndless userEndless;
	std::vector<PvpUser> topPvpUsers; // first place first
	std::optional<DataChangeResponseData> changeResult;
	std::vector<EndlessTollgateReward> endlessTollgateRewards;
	std::int64_t todayLeftSeconds = 0;
	FIELDS(EndlessHomeResponseData, pvpUser, userEndless, topPvpUsers, changeResult, endlessTollgateRewards,
		todayLeftSeconds)
};
struct EndlessHomeResponse : TypedResponse<EndlessHomeResponseData> {};

struct EndlessRankingRewardResponseData {
	UserEndless userEndless;
	std::optional<DataChangeResponseData> changeResult;
	FIELDS(EndlessRankingRewardResponseData, userEndless, changeResult)
};
struct EndlessRankingRewardResponse : TypedResponse<EndlessRankingRewardResponseData> {};

// One match. The last four are known at its end.
struct UserEndlessRecordResponseData {
	std::int64_t id = 0;                // for the report of its end
	std::string type;                   // how the captain reacted: "IRRITATE" makes the opponent stronger
	std::int64_t endlessTollgateId = 0; // the opponent, in the table EndlessTollgate
	std::int32_t myScore = 0;           // goals
	std::int32_t opponentScore = 0;
	std::int32_t starLevel = 0;
	std::string gameFinishType; // "NORMAL", "SKIP" or "ABANDON"
	FIELDS(
		UserEndlessRecordResponseData, id, type, endlessTollgateId, myScore, opponentScore, starLevel, gameFinishType)

	bool isWin() const { return opponentScore < myScore; }
	bool isLose() const { return myScore < opponentScore; }
	bool isDraw() const { return myScore == opponentScore; }
};
struct UserEndlessRecordResponse : TypedResponse<UserEndlessRecordResponseData> {};

struct EndlessFinishResponseData {
	UserEndlessRecordResponseData userEndlessRecord;
	bool tooLate = false; // it doesn't count: a new climb had already begun
	std::optional<DataChangeResponseData> changeResult;
	FIELDS(EndlessFinishResponseData, userEndlessRecord, tooLate, changeResult)
};
struct EndlessFinishResponse : TypedResponse<EndlessFinishResponseData> {
	static constexpr std::int32_t codeWithoutAnswer = CODE_FAILED_NOT_SHOW_TOAST_ON_CLIENT;
};

struct ContinueEndlessResponseData {
	std::optional<DataChangeResponseData> changeResult;
	UserEndless userEndless;
	FIELDS(ContinueEndlessResponseData, changeResult, userEndless)
};
struct ContinueEndlessResponse : TypedResponse<ContinueEndlessResponseData> {};

struct UserEndlessResponse : TypedResponse<UserEndless> {}; // a new round

// The challenge and its rewards after a sweep, an event or a pass.
struct EndlessSweepResponseData {
	UserEndless userEndless;
	std::optional<DataChangeResponseData> changeResult;
	std::vector<EndlessTollgateReward> endlessTollgateRewards; // of the floors so far
	FIELDS(EndlessSweepResponseData, userEndless, changeResult, endlessTollgateRewards)
};
using CompleteEndlessSweepResponseData = EndlessSweepResponseData;
using UserEndlessAndTollgateRewardResponseData = EndlessSweepResponseData;
struct EndlessSweepResponse : TypedResponse<EndlessSweepResponseData> {};
struct CompleteEndlessSweepResponse : TypedResponse<CompleteEndlessSweepResponseData> {};
struct UserEndlessAndTollgateRewardResponse : TypedResponse<UserEndlessAndTollgateRewardResponseData> {};
