#include "game/data/competition/UserLeagueView.h"

#include "engine/core/InterfaceText.h"

#include <tuple>

bool UserLeagueView::isGroupOver(const UserLeagueView& other) const {
	constexpr std::int32_t afterTheLast = 4;
	return matchIndex == afterTheLast && other.matchIndex == afterTheLast;
}

bool UserLeagueView::isWinToUser(const UserLeagueView& other) const {
	return isGroupOver(other) && !other.isAbove(*this);
}

bool UserLeagueView::isAbove(const UserLeagueView& other) const {
	const auto merits = [](const UserLeagueView& team) {
		return std::tuple(
			team.integral, team.goalDifference(), team.goalAll(), team.awayGoals, team.totalFightCapacity);
	};
	return merits(*this) > merits(other);
}

std::string UserLeagueView::getGroupDesc() const {
	return engine::interfaceText("league.common.group") + " " + static_cast<char>('A' + subGroup);
}

std::string UserLeagueView::getFightResult() const {
	return std::to_string(winCount) + engine::interfaceText("league.common.win") + std::to_string(loseCount) +
		engine::interfaceText("league.common.lose") + std::to_string(evenCount) +
		engine::interfaceText("league.common.even");
}
