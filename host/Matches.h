#pragma once

#include "engine/json/Json.h"
#include "game/data/reward/RewardDetail.h"
#include "game/data/reward/RewardResult.h"
#include "host/Form.h"
#include "host/Player.h"

#include <cstdint>
#include <optional>
#include <string>
#include <vector>

// How a match ended. The host can't watch it, but can check that the game itself reports it, and for which match.
struct MatchReport {
	// `fields` are those that the game signs, in this order: the match or its opponent, the player's goals, the
	// opponent's goals, …, how it was finished. Refuses a report with another signature.
	MatchReport(const Form& form, const std::vector<std::string>& fields);
	static MatchReport givenUp(const std::string& recordField, std::int64_t record);

	std::string recordField; // the one with the id of the match, such as "userRankRecordId"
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

private:
	MatchReport() = default;
};

// The match of a mode that the game is playing, or has just played.
struct StartedMatch {
	std::int64_t id = 0;
	std::int64_t opponent = 0; // a tollgate, a floor or another manager
	std::string end;           // the data of the finish answer, once it is settled
	bool waits = false;        // broken off, and to be played again
	bool isSecond = false;     // this is the second try
	FIELDS(StartedMatch, id, opponent, end, waits, isSecond)

	// `recordField` names it in the start answer and in the report. Id 0 for none.
	static StartedMatch last(const Player& player, const std::string& recordField);
	// The one that a report is about; refuses any other.
	static StartedMatch of(const Player& player, const MatchReport& report);
	static StartedMatch of(const Player& player, const std::string& recordField, std::int64_t id);
	void keep(Player& player, const std::string& recordField) const;
};

// Settles a match that the game reports, once. A game that got no answer reports it again, gets the same answer, and
// loads what it has missed. `settle(player, match, report)` returns the data of the response, except for the change.
template <class Response, class Settle>
Response finishMatch(Player& player, const Form& form, const std::vector<std::string>& fields, Settle settle) {
	const MatchReport report(form, fields);
	StartedMatch match = StartedMatch::of(player, report);
	Response response;
	if (match.end.empty()) {
		response.data = settle(player, match, report);
		match.end = engine::toJson(response.data);
		match.keep(player, report.recordField);
	} else {
		response.data = engine::fromJson<decltype(response.data)>(match.end);
		player.reload();
	}
	response.data.changeResult = player.change();
	return response;
}

// The matches of a mode in which a defeat, or another try, costs something. A game that ends in the middle of one has
// nothing to report, so closing it could be a way out of a defeat. The first time is forgiven: what the match cost is
// paid back, and where a defeat counts, it has to be played again before any other. The second time it counts as given
// up. The player is told by mail at the next login, by when reports kept from the last session have arrived.
class DecidingMatches {
public:
	struct Rules {
		std::string recordField;
		std::string name; // "ranking match", for the player
		// Settles a match as the mode does when the game reports it; returns the data of the finish answer: settled<…>.
		std::string (*settle)(Player& player, const StartedMatch& match, const MatchReport& report);
		bool (*counts)(Player& player, const StartedMatch& match) = nullptr; // whether it still does; null: always
		void (*payBack)(Player& player) = nullptr;                           // null if a match costs nothing
		bool comesFirst = true; // one that was broken off is played again before any other
	};
	template <auto settle>
	static std::string settled(Player& player, const StartedMatch& match, const MatchReport& report) {
		return engine::toJson(settle(player, match, report));
	}
	explicit DecidingMatches(Rules rules);

	StartedMatch begin(Player& player, std::int64_t opponent) const; // replaces the mode's last one
	void giveUp(Player& player, StartedMatch match) const;           // unless it is settled
	std::optional<StartedMatch> waiting(Player& player) const;
	// Refuses any opponent but that of the match that waits.
	void demandNoneBefore(Player& player, std::int64_t opponent = 0) const;

	void comeBack(Player& player) const; // the player has signed in

private:
	Rules rules;
};

// Grants what a match brings, and what fans and lucky events add to its coins and experience. `played` is false for a
// sweep, which uses up no other help.
RewardResult grantForMatch(Player& player, const std::vector<RewardDetail>& items, bool played);
