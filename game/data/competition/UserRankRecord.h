#pragma once

#include "game/data/database/CachObject.h"

#include <cstdint>
#include <string>

// One ranking match in which another team (the challenger) attacked the player (the opponent).
struct UserRankRecord : CachObject {
	std::int64_t id = 0;                   // record id given by the server
	std::int64_t challengeUserId = 0;      // user id of the attacking team
	std::int64_t opponentUserId = 0;       // user id of the attacked team
	std::string challengeName;             // team name of the attacker
	std::int32_t challengeLevel = 0;       // level of the attacker (shown as "Lv" followed by the level
	std::int32_t challengeScore = 0;       // goals of the attacker
	std::int32_t opponentScore = 0;        // goals of the attacked team
	std::int32_t challengeBeforeGrade = 0; // attacker's grade before the match
	std::int32_t challengeAfterGrade = 0;  // attacker's grade after the match
	std::int32_t opponentBeforeGrade = 0;  // attacked team's grade before the match
	std::int32_t opponentAfterGrade = 0;   // attacked team's grade after the match
	bool newRecord = false;                // not yet seen on the record screen
	std::string createTimeFormate;         // creation time as a date-time text that the standard date-time parser reads
	std::int64_t challengeBeforeIntegral = 0; // attacker's ranking points before the match
	std::int64_t challengeAfterIntegral = 0;  // attacker's ranking points after the match
	std::string type;   // "MATCH" (ordinary attack) or "REVENGE" (the attack was itself a revenge)
	std::string status; // "FIGHT" (open), "REVENGING", "REVENGE_SUCCESS", "REVENGE_FAILD"
	FIELDS(UserRankRecord, id, challengeUserId, opponentUserId, challengeName, challengeLevel, challengeScore,
		opponentScore, challengeBeforeGrade, challengeAfterGrade, opponentBeforeGrade, opponentAfterGrade, newRecord,
		createTimeFormate, challengeBeforeIntegral, challengeAfterIntegral, type, status)
	SIGNED(id, challengeUserId, opponentUserId, challengeName, challengeLevel, challengeScore, opponentScore,
		challengeBeforeGrade, challengeAfterGrade, opponentBeforeGrade, opponentAfterGrade, createTimeFormate,
		challengeBeforeIntegral, challengeAfterIntegral, type, status)
};
