#include "game/screens/league/LeagueBracketView.h"

#include "game/app/MainController.h"
#include "game/app/VHConstanString.h"
#include "game/screens/league/LeagueMyScheduleView.h"

void LeagueBracketView::showPhase() {
	titleLabel->setText(interfaceText("league.phase.title", league.session, league.name));
	if (std::ssize(data.groups) != teams) return closeIncomplete();
	for (std::size_t pair = 0; pair < pairCells.size(); ++pair) {
		const UserLeagueView &one = data.groups[2 * pair], &two = data.groups[2 * pair + 1];
		pairCells[pair]->initCell(league, one, two, true);
		if (isOwn(one.userId) || isOwn(two.userId)) ownPair = pair;
	}
	showWinners();
	showMyMatch();
	if (ownPair) celebrate(*ownPair);
}

void LeagueBracketView::celebrate(std::size_t pair) {
	const auto outcome = outcomeOf(pair);
	const bool isThrough = outcome && isOwn(data.groups[outcome->winner].userId);
	celebratePhase(league.phaseIndex + (isThrough ? 1 : 0));
}

std::optional<LeagueBracketView::Outcome> LeagueBracketView::outcomeOf(std::size_t pair) const {
	const std::size_t one = 2 * pair, two = one + 1;
	if (!data.groups[one].isGroupOver(data.groups[two])) return {};
	return data.groups[one].isWinToUser(data.groups[two]) ? Outcome{one, two} : Outcome{two, one};
}

void LeagueBracketView::showWinners() {
	std::vector<League16Cell::Team> through;
	for (std::size_t pair = 0; pair < pairCells.size(); ++pair) {
		const auto outcome = outcomeOf(pair);
		if (outcome) yellowLines[outcome->winner]->setActive(true);
		through.push_back(outcome ? League16Cell::Team(data.groups[outcome->winner]) : std::nullopt);
	}
	for (std::size_t next = 0; next < nextCells.size(); ++next)
		nextCells[next]->initCell(league, through[2 * next], through[2 * next + 1], false);
}

void LeagueBracketView::showMyMatch() {
	const bool plays = ownPair && isFightingTime();
	myMatch->setActive(plays);
	tipLabel->setActive(!plays);
	if (!plays) {
		bool isDecided = true;
		for (std::size_t pair = 0; pair < pairCells.size(); ++pair) isDecided = isDecided && outcomeOf(pair);
		tipLabel->setText(interfaceText(isDecided ? "league.phase.tips.decided"
				: isFightingTime()                ? "league.phase.tips.fighting"
				: ownPair                         ? "league.phase.tips.wait.fight"
												  : "league.phase.tips.wait.bet"));
		return;
	}
	const UserLeagueView &one = data.groups[2 * *ownPair], &two = data.groups[2 * *ownPair + 1];
	left->show(one);
	right->show(two);
	left->showNoOutcome();
	right->showNoOutcome();
	const auto outcome = outcomeOf(*ownPair);
	myScheduleObject->setActive(!outcome);
	resultObject->setActive(outcome.has_value());
	if (!outcome) return;
	leftScore->setText(std::to_string(one.integral));
	rightScore->setText(std::to_string(two.integral));
	left->showOutcome(outcome->winner == 2 * *ownPair);
	right->showOutcome(outcome->winner != 2 * *ownPair);
}

void LeagueBracketView::mySchedule() {
	if (!ownPair) return;
	const UserLeagueView &one = data.groups[2 * *ownPair], &two = data.groups[2 * *ownPair + 1];
	if (auto* schedule =
			MainController::instance().popViewAs<LeagueMyScheduleView>(VHConstanString::VIEW_LEAGUE_MY_SCHEDULE))
		isOwn(one.userId) ? schedule->init4Eliminate(one, two) : schedule->init4Eliminate(two, one);
}
