#pragma once

#include "engine/json/Json.h"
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

	std::string recordField; // the one that brings back the id of the match, "userRankRecordId"
	std::int64_t record = 0;
	std::int32_t goals = 0;
	std::int32_t conceded = 0;
	std::string finishType; // "NORMAL", "SKIP" or "ABANDON"

	bool abandoned() const { return finishType == "ABANDON"; }
	bool won() const { return points() == 3; }
	std::int32_t points() const; // 3 won, 1 drawn, 0 lost or abandoned
	std::int32_t stars() const;

	// Writes the score, and how it came about, into the data of a finish answer.
	template <class Data>
	void fill(Data& data) const {
		if constexpr (requires { data.myScore; })
			data.myScore = goals;
		else
			data.challengeScore = goals;
		data.opponentScore = conceded;
		if constexpr (requires { data.starLevel; }) data.starLevel = stars();
		data.gameFinishType = finishType;
	}
};

// The match of a mode that the game plays at present, or has just played.
struct StartedMatch {
	std::int64_t id = 0;
	std::int64_t opponent = 0; // a tollgate, a floor or another manager
	std::string end;           // the data of the finish answer, once it is settled
	FIELDS(StartedMatch, id, opponent, end)

	// Begins one in place of the mode's last. `recordField` names it in the start answer and in the report.
	static StartedMatch begin(Player& player, const std::string& recordField, std::int64_t opponent);
	// The one that a report is about; refuses any other.
	static StartedMatch of(const Player& player, const MatchReport& report);
	static StartedMatch of(const Player& player, const std::string& recordField, std::int64_t id);
	void keep(Player& player, const std::string& recordField) const;
};

// Settles a match that the game reports, once: one that got no answer asks again, hears the same, and loads what it has
// missed. `settle(match, report)` gives the data of the response, but for the change.
template <class Response, class Settle>
Response finishMatch(Player& player, const Form& form, const std::vector<std::string>& fields, Settle settle) {
	const MatchReport report(form, fields);
	StartedMatch match = StartedMatch::of(player, report);
	Response response;
	if (match.end.empty()) {
		response.data = settle(match, report);
		match.end = engine::toJson(response.data);
		match.keep(player, report.recordField);
	} else {
		response.data = engine::fromJson<decltype(response.data)>(match.end);
		player.reload();
	}
	response.data.changeResult = player.change();
	return response;
}

// Gives what a match brings, with what fans and lucky events add to its coins and experience. `played` is false for a
// sweep, which needs no other help.
RewardResult grantForMatch(Player& player, const std::vector<RewardDetail>& items, bool played);
