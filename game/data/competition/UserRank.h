#pragma once

#include "game/data/database/CachObject.h"

#include <cstdint>
#include <string>

// The player's ranking-match state.
struct UserRank : CachObject {
	static constexpr std::int32_t MAX_GRADE = 50;
	static constexpr std::int32_t SECTION_LEVEL = 5; // grades in a section

	std::int64_t id = 0;
	std::int64_t userId = 0;       // the team's user id
	std::int64_t winCount = 0;     // ranking wins
	std::int64_t lostCount = 0;    // ranking losses
	std::int32_t grade = 0;        // ladder grade, 1 to MAX_GRADE
	bool todayRankKing = false;    // holds the king title today
	std::int32_t firstRise = 0;    // result of promotion match 1
	std::int32_t secondRise = 0;   // result of promotion match 2, same values
	std::int32_t thirdRise = 0;    // result of promotion match 3, same values
	std::int32_t lastdayGrade = 0; // yesterday's grade
	bool rewardReceive = false;    // the daily reward for yesterday's grade has been received
	std::string refreshTime;
	std::int64_t rankScore = 0; // ranking score shown in ranking lists
	std::int64_t lastdayRankScore = 0;
	bool lastdayRankKing = false; // held the king title yesterday
	FIELDS(UserRank, id, userId, winCount, lostCount, grade, todayRankKing, firstRise, secondRise, thirdRise,
		lastdayGrade, rewardReceive, refreshTime, rankScore, lastdayRankScore, lastdayRankKing)
	ALL_SIGNED()
};
