#pragma once

#include "game/screens/league/League16Cell.h"
#include "game/screens/league/LeaguePhaseView.h"

#include <optional>
#include <vector>

// A knockout phase: its pairs, who has got through, and the player's own pair. The layout says for how many teams.
class LeagueBracketView : public LeaguePhaseView {
protected:
	void showPhase() override;
	virtual void showWinners();
	virtual void celebrate(std::size_t pair); // celebrates how far the player has come; `pair` is their own

	// The winner and the loser of a pair, once it is over.
	struct Outcome {
		std::size_t winner, loser;
	};
	std::optional<Outcome> outcomeOf(std::size_t pair) const;

private:
	BIND(LeagueBracketView, teams, titleLabel, tipLabel, myMatch, left, right, leftScore, rightScore, resultObject,
		myScheduleObject, pairCells, nextCells, yellowLines)
	HANDLERS(LeagueBracketView, mySchedule)

	void showMyMatch();
	void mySchedule();

	int teams = 16;
	std::optional<std::size_t> ownPair;

	Ref<Label> titleLabel, tipLabel;
	Ref<Node> myMatch; // the player's own pair while it is played
	Ref<LeagueTeam> left, right;
	Ref<Label> leftScore, rightScore;
	Ref<Node> resultObject, myScheduleObject;
	std::vector<Ref<League16Cell>> pairCells, nextCells;
	std::vector<Ref<Node>> yellowLines; // from each team that has won
};
