#pragma once

#include "game/data/competition/PvpUserWithDataRanking.h"
#include "game/data/competition/PvpUserWithRank.h"
#include "game/data/competition/PvpYuanfenView.h"
#include "game/data/competition/UserRank.h"
#include "game/data/competition/UserRankRecord.h"
#include "game/data/player/UserBuff.h"
#include "game/data/reward/RewardResult.h"
#include "game/data/squad/UserFootballer.h"
#include "game/net/TypedResponse.h"
#include "game/net/responses/PvpUser.h"

#include <cstdint>
#include <string>
#include <vector>

// The ranking ladder, other players' teams, and the statistics.

struct RankingHomeResponseData {
	std::int32_t rankIndex = 0; // the player's place; 0 or less: not on the list
	UserRank userRank;
	std::vector<PvpUserWithRank> topRanks; // first place first
	std::optional<DataChangeResponseData> changeResult;
	std::int64_t leftResetMillseconds = 0;
	FIELDS(RankingHomeResponseData, rankIndex, userRank, topRanks, changeResult, leftResetMillseconds)
};
struct RankingHomeResponse : TypedResponse<RankingHomeResponseData> {};

struct PvpMatchResponseData {
	std::int64_t userRankRecordId = 0; // the match, for the report of its end
	UserRank userRank;
	PvpUser opponentUser;
	std::vector<UserFootballer> opponentFootballers; // goalkeeper first
	std::vector<PvpYuanfenView> yuanfenStones;       // the opponent's, as are the buffs
	std::vector<UserBuff> userBuffs;
	std::optional<DataChangeResponseData> changeResult;
	FIELDS(PvpMatchResponseData, userRankRecordId, userRank, opponentUser, opponentFootballers, yuanfenStones,
		userBuffs, changeResult)
};
struct PvpMatchResponse : TypedResponse<PvpMatchResponseData> {};

struct RankFinishResponseData {
	UserRankRecord userRankRecord;
	std::int32_t firstRiseBefore = 0; // the promotion series before this match: 1 won, 0 not played, -1 lost
	std::int32_t secondRiseBefore = 0;
	std::int32_t thirdRiseBefore = 0;
	std::int32_t challengeScore = 0; // the player's goals
	std::int32_t opponentScore = 0;
	std::int32_t starLevel = 0;
	std::string gameFinishType; // "NORMAL", "SKIP" or "ABANDON"
	RewardResult rewardResult;
	std::optional<DataChangeResponseData> changeResult;
	FIELDS(RankFinishResponseData, userRankRecord, firstRiseBefore, secondRiseBefore, thirdRiseBefore, challengeScore,
		opponentScore, starLevel, gameFinishType, rewardResult, changeResult)

	bool isWin() const { return opponentScore < challengeScore; }
	bool isLose() const { return challengeScore < opponentScore; }
	bool isDraw() const { return challengeScore == opponentScore; }
};
struct RankFinishResponse : TypedResponse<RankFinishResponseData> {
	static constexpr std::int32_t codeWithoutAnswer = CODE_FAILED_NOT_SHOW_TOAST_ON_CLIENT;
};

struct PvpUserFootballersResponseData {
	std::vector<UserFootballer> userFootballers; // the other player's line-up
	std::vector<PvpYuanfenView> yuanfenStones;
	FIELDS(PvpUserFootballersResponseData, userFootballers, yuanfenStones)
};
struct PvpUserFootballersResponse : TypedResponse<PvpUserFootballersResponseData> {};

struct PvpUserFootballerWithRankResponseData : PvpUserFootballersResponseData {
	std::int32_t rankIndex = 0;
	PvpUserWithRank pvpUserWithRank;
	FIELDS_OVER(PvpUserFootballersResponseData, PvpUserFootballerWithRankResponseData, rankIndex, pvpUserWithRank)
};
struct PvpUserFootballerWithRankResponse : TypedResponse<PvpUserFootballerWithRankResponseData> {};

struct DataRankingResponseData {
	std::vector<PvpUserWithDataRanking> pvpUserWithDataRankingList; // first place first
	PvpUserWithDataRanking myDataRankingInfo;
	std::int64_t leftRefreshMilliseconds = 0;
	FIELDS(DataRankingResponseData, pvpUserWithDataRankingList, myDataRankingInfo, leftRefreshMilliseconds)
};
struct DataRankingResponse : TypedResponse<DataRankingResponseData> {};
