#pragma once

#include "game/data/reward/RewardDetail.h"
#include "game/data/reward/RewardResult.h"
#include "host/Form.h"
#include "host/Player.h"

#include <cstdint>
#include <string>
#include <vector>

// How a match ended. The host can't watch it; it can tell that the game itself reports it, and for which match.
struct MatchReport {
	// `fields` are those that the game signs, in this order: the match or its opponent, the player's goals, the
	// opponent's goals, …, how it was finished. Refuses a report with another signature.
	MatchReport(const Form& form, const std::vector<std::string>& fields);

	std::int32_t goals = 0;
	std::int32_t conceded = 0;
	std::string finishType; // "NORMAL", "SKIP" or "ABANDON"

	bool abandoned() const { return finishType == "ABANDON"; }
	std::int32_t points() const; // 3 won, 1 drawn, 0 lost or abandoned
	std::int32_t stars() const;
};

// Gives what a match brings, with what fans and lucky events add to its coins and experience. `played` is false for a
// sweep, which needs no other help.
RewardResult grantForMatch(Player& player, const std::vector<RewardDetail>& items, bool played);
