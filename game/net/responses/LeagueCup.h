#pragma once

#include "game/data/competition/League.h"
#include "game/data/competition/LeaguePhaseRankView.h"
#include "game/data/competition/LeagueReportRecord.h"
#include "game/data/competition/UserAttributeLimitView.h"
#include "game/data/competition/UserLeague.h"
#include "game/data/competition/UserLeagueView.h"
#include "game/data/competition/UserLeagueWithOddsView.h"
#include "game/data/player/UserBuff.h"
#include "game/data/squad/UserFootballer.h"
#include "game/net/TypedResponse.h"
#include "game/net/responses/Ranking.h"

#include <cstdint>
#include <map>
#include <string>
#include <vector>

// The league cup with its bets.

struct LeagueHomeResponseData {
	UserLeague userLeague;
	std::int32_t myRanking = 0;                        // in the qualifier
	UserAttributeLimitView opponent;                   // of the next qualifier match
	std::vector<LeaguePhaseRankView> leaguePhaseRanks; // of the qualifier
	std::vector<UserLeagueView> groups;                // all teams of the current phase
	std::vector<LeagueReportRecord> reportRecords;
	std::vector<League> leagues; // the schedule
	std::optional<DataChangeResponseData> changeResult;
	FIELDS(LeagueHomeResponseData, userLeague, myRanking, opponent, leaguePhaseRanks, groups, reportRecords, leagues,
		changeResult)
};
struct LeagueHomeResponse : TypedResponse<LeagueHomeResponseData> {
	engine::Routine responseSuccess() override; // the schedule replaces the stored one
};

struct LeagueMatchStartResponseData {
	std::int64_t userLeagueRecordId = 0; // the match, for the report of its end
	PvpUser opponentUser;
	std::vector<UserFootballer> opponentFootballers; // goalkeeper first
	std::vector<PvpYuanfenView> yuanfenStones;       // the opponent's, as are the buffs
	std::vector<UserBuff> userBuffs;
	std::optional<DataChangeResponseData> changeResult;
	FIELDS(LeagueMatchStartResponseData, userLeagueRecordId, opponentUser, opponentFootballers, yuanfenStones,
		userBuffs, changeResult)
};
struct LeagueMatchStartResponse : TypedResponse<LeagueMatchStartResponseData> {};

struct LeagueMatchFinishResponseData {
	std::int32_t challengeScore = 0; // the player's goals
	std::int32_t opponentScore = 0;
	std::int32_t increaseIntegral = 0; // points won or lost
	std::string gameFinishType;        // "NORMAL", "SKIP" or "ABANDON"
	bool tooLate = false;              // it doesn't count: its phase was already settled
	std::optional<DataChangeResponseData> changeResult;
	LeagueHomeResponseData leagueHomeResponseData; // for the screen that follows; its schedule is not stored
	FIELDS(LeagueMatchFinishResponseData, challengeScore, opponentScore, increaseIntegral, gameFinishType, tooLate,
		changeResult, leagueHomeResponseData)

	bool isWin() const { return opponentScore < challengeScore; }
	bool isLose() const { return challengeScore < opponentScore; }
	bool isDraw() const { return challengeScore == opponentScore; }
};
struct LeagueMatchFinishResponse : TypedResponse<LeagueMatchFinishResponseData> {};

struct UserLeagueResponse : TypedResponse<std::vector<UserLeagueView>> {};

// The teams of one group by their user ids.
struct UserLeagueWithOddsResponse : TypedResponse<std::map<std::string, UserLeagueWithOddsView>> {};

struct BetResponseData {
	std::optional<DataChangeResponseData> changeResult;
	std::int32_t targetUserBetCount = 0; // bets on the chosen team so far
	FIELDS(BetResponseData, changeResult, targetUserBetCount)
};
struct BetResponse : TypedResponse<BetResponseData> {};

struct FormationForCompareResponseData {
	PvpUserFootballerWithRankResponseData leftTeam;
	PvpUserFootballerWithRankResponseData rightTeam;
	FIELDS(FormationForCompareResponseData, leftTeam, rightTeam)
};
struct FormationForCompareResponse : TypedResponse<FormationForCompareResponseData> {};

struct RefreshAwaryRecordResponseData {
	std::optional<DataChangeResponseData> changeResult;
	FIELDS(RefreshAwaryRecordResponseData, changeResult)
};
struct RefreshAwaryRecordResponse : TypedResponse<RefreshAwaryRecordResponseData> {};
