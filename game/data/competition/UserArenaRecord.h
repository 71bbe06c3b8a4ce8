#pragma once

#include "game/data/database/CachObject.h"

#include <cstdint>
#include <string>

// One arena match in which a challenger attacked the player.
struct UserArenaRecord : CachObject {
	std::int64_t id = 0;                      // record id given by the server
	std::int64_t challengeUserId = 0;         // user id of the attacking team
	std::int64_t opponentUserId = 0;          // user id of the attacked team
	std::string challengeName;                // team name of the attacker
	std::int32_t challengeLevel = 0;          // level of the attacker
	std::int64_t challengeScore = 0;          // goals of the attacker
	std::int64_t opponentScore = 0;           // goals of the attacked team
	std::int64_t challengeBeforeIntegral = 0; // attacker's arena points before the match
	std::int64_t challengeAfterIntegral = 0;  // attacker's arena points after the match
	std::int64_t opponentBeforeIntegral = 0;  // attacked team's arena points before the match
	std::int64_t opponentAfterIntegral = 0;   // attacked team's arena points after the match
	std::string status;                       // "FIGHT", "REVENGING", "REVENGE_SUCCESS", "REVENGE_FAILD"
	bool newRecord = false;                   // not yet seen on the record screen
	std::string createTimeFormate;            // creation time as a date-time text
	std::int64_t challengeBeforeRank = 0;     // attacker's arena ranking before the match
	std::int64_t challengeAfterRank = 0;      // attacker's arena ranking after the match
	std::string type;                         // "CHALLENGE" (ordinary attack) or "REVENGE"
	FIELDS(UserArenaRecord, id, challengeUserId, opponentUserId, challengeName, challengeLevel, challengeScore,
		opponentScore, challengeBeforeIntegral, challengeAfterIntegral, opponentBeforeIntegral, opponentAfterIntegral,
		status, newRecord, createTimeFormate, challengeBeforeRank, challengeAfterRank, type)
	SIGNED(id, challengeUserId, opponentUserId, challengeName, challengeLevel, challengeScore, opponentScore,
		challengeBeforeIntegral, challengeAfterIntegral, opponentBeforeIntegral, opponentAfterIntegral, status,
		createTimeFormate, challengeBeforeRank, challengeAfterRank, type)
};
