#pragma once

#include "game/data/database/CachObject.h"

#include <cstdint>
#include <string>

// How the player stands in the ranking matches: a ladder of grades, five to a section.
struct UserRank : CachObject {
	static constexpr std::int32_t SECTION_LEVEL = 5;
	static constexpr std::int32_t MAX_GRADE = 50;
	static constexpr std::int32_t RISE_WIN_SCORE = 1;
	static constexpr std::int32_t RISE_NORMAL_SCORE = 0;
	static constexpr std::int32_t RISE_LOSE_SCORE = -1;

	std::int64_t id = 0;
	std::int64_t userId = 0;
	std::int64_t winCount = 0;
	std::int64_t lostCount = 0;
	std::int32_t grade = 0;     // 1 to MAX_GRADE
	bool todayRankKing = false; // the best of the top grade; counts as one grade more
	// The three matches for the next section: 1 won, -1 lost, 0 not played.
	std::int32_t firstRise = 0;
	std::int32_t secondRise = 0;
	std::int32_t thirdRise = 0;
	std::int32_t lastdayGrade = 0; // 0 for none
	bool rewardReceive = false;    // for the grade of the day before
	std::string refreshTime;
	std::int64_t rankScore = 0;
	std::int64_t lastdayRankScore = 0;
	bool lastdayRankKing = false;
	FIELDS(UserRank, id, userId, winCount, lostCount, grade, todayRankKing, firstRise, secondRise, thirdRise,
		lastdayGrade, rewardReceive, refreshTime, rankScore, lastdayRankScore, lastdayRankKing)
	ALL_SIGNED()

	std::int32_t getGrade() const { return todayRankKing ? grade + 1 : grade; }
	std::int32_t getLastdayGrade() const { return lastdayRankKing ? lastdayGrade + 1 : lastdayGrade; }
	static std::int32_t getSection(std::int32_t grade) { return (grade - 1) / SECTION_LEVEL + 1; }
	static std::int32_t getSectionLevel(std::int32_t grade); // 1 to 5
	static std::string getSectionImageName(std::int32_t grade) {
		return "section_" + std::to_string(getSection(grade));
	}
	bool isTopLevelOfSection() const { return grade % SECTION_LEVEL == 0; }
	bool isRiseBegin() const { return firstRise != RISE_NORMAL_SCORE; }
	bool isMaxSection() const { return grade == MAX_GRADE; }
	std::string getWinRate() const; // "66.67%"
};
