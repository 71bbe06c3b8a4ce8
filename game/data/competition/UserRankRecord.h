#pragma once

#include "game/data/competition/AttackRecord.h"

#include <cstdint>
#include <string>

// A ranking match in which another team attacked the player's. The server also sends one after their own matches.
struct UserRankRecord : AttackRecord {
	static constexpr const char* TYPE_MATCH = "MATCH";

	std::int64_t id = 0;
	std::int64_t challengeUserId = 0; // the attacker, like everything named "challenge"
	std::int64_t opponentUserId = 0;  // the defender
	std::string challengeName;
	std::int32_t challengeLevel = 0;
	std::int32_t challengeScore = 0;
	std::int32_t opponentScore = 0;
	std::int32_t challengeBeforeGrade = 0;
	std::int32_t challengeAfterGrade = 0;
	std::int32_t opponentBeforeGrade = 0;
	std::int32_t opponentAfterGrade = 0;
	bool newRecord = false; // not looked at yet
	std::string createTimeFormate;
	std::int64_t challengeBeforeIntegral = 0; // the attacker's points
	std::int64_t challengeAfterIntegral = 0;
	std::string type;
	std::string status;
	FIELDS_APART(UserRankRecord)
	SIGNED(id, challengeUserId, opponentUserId, challengeName, challengeLevel, challengeScore, opponentScore,
		challengeBeforeGrade, challengeAfterGrade, opponentBeforeGrade, opponentAfterGrade, createTimeFormate,
		challengeBeforeIntegral, challengeAfterIntegral, type, status)

	// The attacker won.
	bool isWin() const { return challengeScore > opponentScore; }
	bool isChallengeWin() const { return isWin(); }
	bool canRevenge() const { return type == TYPE_MATCH && isWin() && status == STATUS_FIGHT; }
	bool isTypeRevenge() const { return type == TYPE_REVENGE; }
	std::string attackTime() const { return timeSince(createTimeFormate); }
};
