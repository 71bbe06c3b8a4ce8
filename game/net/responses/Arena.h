#pragma once

#include "game/data/competition/ArenaReward.h"
#include "game/data/competition/PvpUserWithArena.h"
#include "game/data/competition/PvpYuanfenView.h"
#include "game/data/competition/UserArenaRecord.h"
#include "game/data/competition/UserArenaWithRank.h"
#include "game/data/competition/UserRank.h"
#include "game/data/player/UserBuff.h"
#include "game/data/squad/UserFootballer.h"
#include "game/net/TypedResponse.h"

#include <cstdint>
#include <string>
#include <vector>

// The arena.

struct ArenaHomeResponseData {
	std::int64_t arenaRemainSeconds = 0;  // of the season
	std::int64_t refreshGroupSeconds = 0; // until new opponents are offered
	UserArenaWithRank userArenaWithRanking;
	UserRank userRank;
	std::optional<DataChangeResponseData> changeResult;
	std::optional<ArenaReward> arenaReward; // how the last season ended for the player
	std::vector<PvpUserWithArena> topRanking;
	std::vector<PvpUserWithArena> opponentUserWithArenas;
	FIELDS(ArenaHomeResponseData, arenaRemainSeconds, refreshGroupSeconds, userArenaWithRanking, userRank, changeResult,
		arenaReward, topRanking, opponentUserWithArenas)
};
struct ArenaHomeResponse : TypedResponse<ArenaHomeResponseData> {};

struct ArenaLastRankResponseData {
	std::vector<PvpUserWithArena> pvpUserWithArenaList;
	FIELDS(ArenaLastRankResponseData, pvpUserWithArenaList)
};
struct ArenaLastRankResponse : TypedResponse<ArenaLastRankResponseData> {};

struct ArenaBuyChanceResponseData {
	UserArenaWithRank userArenaWithRanking;
	std::optional<DataChangeResponseData> changeResult;
	FIELDS(ArenaBuyChanceResponseData, userArenaWithRanking, changeResult)
};
struct ArenaBuyChanceResponse : TypedResponse<ArenaBuyChanceResponseData> {};

struct ChangeArenaGroupResponseData {
	std::optional<DataChangeResponseData> changeResult;
	std::vector<PvpUserWithArena> opponentUserWithArenas;
	FIELDS(ChangeArenaGroupResponseData, changeResult, opponentUserWithArenas)
};
struct ChangeArenaGroupResponse : TypedResponse<ChangeArenaGroupResponseData> {};

struct ArenaStartResponseData {
	std::int64_t userArenaRecordId = 0; // the match, for the report of its end
	std::optional<DataChangeResponseData> changeResult;
	std::vector<UserFootballer> opponentFootballers; // goalkeeper first
	std::vector<PvpYuanfenView> yuanfenStones;       // the opponent's, as are the buffs
	std::vector<UserBuff> userBuffs;
	FIELDS(ArenaStartResponseData, userArenaRecordId, changeResult, opponentFootballers, yuanfenStones, userBuffs)
};
struct ArenaStartResponse : TypedResponse<ArenaStartResponseData> {};

struct ArenaRevengeResponseData : ArenaStartResponseData {
	PvpUserWithArena opponentUserWithArena;
	FIELDS_OVER(ArenaStartResponseData, ArenaRevengeResponseData, opponentUserWithArena)
};
struct ArenaRevengeResponse : TypedResponse<ArenaRevengeResponseData> {};

struct ArenaMatchFinishResponseData {
	UserArenaRecord userArenaRecord;
	bool groupMatch = false;
	std::string groupWinMessage;     // after a won group match
	bool tooLate = false;            // it doesn't count: its season was already over
	std::int32_t challengeScore = 0; // the player's goals
	std::int32_t opponentScore = 0;
	std::int32_t starLevel = 0;
	std::string gameFinishType; // "NORMAL", "SKIP" or "ABANDON"
	std::optional<DataChangeResponseData> changeResult;
	FIELDS(ArenaMatchFinishResponseData, userArenaRecord, groupMatch, groupWinMessage, tooLate, challengeScore,
		opponentScore, starLevel, gameFinishType, changeResult)

	bool isWin() const { return opponentScore < challengeScore; }
	bool isLose() const { return challengeScore < opponentScore; }
	bool isDraw() const { return challengeScore == opponentScore; }
};
struct ArenaMatchFinishResponse : TypedResponse<ArenaMatchFinishResponseData> {
	static constexpr std::int32_t codeWithoutAnswer = CODE_FAILED_NOT_SHOW_TOAST_ON_CLIENT;
};
