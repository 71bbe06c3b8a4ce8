#pragma once

#include "game/data/competition/AttackRecord.h"

#include <cstdint>
#include <string>

// An arena match in which another team attacked the player's. The server also sends one after the player's own matches.
struct UserArenaRecord : AttackRecord {
	static constexpr const char* TYPE_CHALLENGE = "CHALLENGE";

	std::int64_t id = 0;
	std::int64_t challengeUserId = 0; // the attacker, like everything named "challenge"
	std::int64_t opponentUserId = 0;  // the defender
	std::string challengeName;
	std::int32_t challengeLevel = 0;
	std::int64_t challengeScore = 0;
	std::int64_t opponentScore = 0;
	std::int64_t challengeBeforeIntegral = 0; // points
	std::int64_t challengeAfterIntegral = 0;
	std::int64_t opponentBeforeIntegral = 0;
	std::int64_t opponentAfterIntegral = 0;
	std::string status;
	bool newRecord = false; // not looked at yet
	std::string createTimeFormate;
	std::int64_t challengeBeforeRank = 0;
	std::int64_t challengeAfterRank = 0;
	std::string type;
	FIELDS_APART(UserArenaRecord)
	SIGNED(id, challengeUserId, opponentUserId, challengeName, challengeLevel, challengeScore, opponentScore,
		challengeBeforeIntegral, challengeAfterIntegral, opponentBeforeIntegral, opponentAfterIntegral, status,
		createTimeFormate, challengeBeforeRank, challengeAfterRank, type)

	// The attacker won.
	bool isWin() const { return challengeScore > opponentScore; }
	bool isChallengeWin() const { return isWin(); }
	bool canRevenge() const { return type == TYPE_CHALLENGE && isWin() && status == STATUS_FIGHT; }
	bool isTypeRevenge() const { return type == TYPE_REVENGE; }
	std::string attackTime() const { return timeSince(createTimeFormate); }
};
