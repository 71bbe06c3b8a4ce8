#include "game/screens/league/LeagueGroup32View.h"

#include "engine/storage/Preferences.h"
#include "game/app/MainController.h"
#include "game/app/VHConstanString.h"
#include "game/data/player/CurrentPlayer.h"
#include "game/screens/league/LeagueGroup32BetView.h"
#include "game/screens/league/LeagueMyScheduleView.h"

void LeagueGroup32View::showPhase() {
	loadGroup32Teams();
	if (groupMap.empty()) return closeIncomplete();
	leagueNameLabel->setText(titleOf(league));
	showWhatToDo();
	start("groups", initGroup());
	if (currentUserLeagueView) celebratePhase(league.phaseIndex);
}

void LeagueGroup32View::loadGroup32Teams() {
	for (const UserLeagueView& team : data.groups) {
		groupMap[team.subGroup].push_back(team);
		if (isOwn(team.userId)) currentUserLeagueView = team;
	}
}

void LeagueGroup32View::showWhatToDo() {
	const bool isIn = currentUserLeagueView.has_value(), fighting = league.isFightingTime();
	mySchedulObject->setActive(isIn && fighting);
	tipsLabel->setActive(!(isIn && fighting));
	tipsLabel->setText(interfaceText(fighting ? "league.phase.tips.fighting"
			: isIn                            ? "league.phase.tips.wait.fight"
											  : "league.phase.tips.wait.bet"));
}

void LeagueGroup32View::followScreen() {
	const auto fitting = std::int32_t(scrollView->width()) / THREE_COLUMNS_CELL_WIDTH;
	groupTable->perLine = fitting == 0 ? 2 : fitting;
	groupTable->cellWidth = float(groupTable->perLine % 2 != 0 ? THREE_COLUMNS_CELL_WIDTH : TWO_COLUMNS_CELL_WIDTH);
	groupTable->arrange();
	if (!group32CellMap.empty()) scrollView->restrict(true);
}

Routine LeagueGroup32View::initGroup() {
	followScreen();
	const std::string tipFlag = FLAG_LEAGUE_BET_TIPS_PRE + std::to_string(currentPlayer().id);
	bool showBetTip = !league.isFightingTime() && !engine::Preferences::has(tipFlag);
	if (showBetTip) engine::Preferences::setInt(tipFlag, 1);
	for (const auto& [number, teams] : groupMap) {
		auto& cell = Layout::create<LeagueGroup32Cell>("Prefabs/leagueGroup32Cell", &groupTable->node());
		cell.initCell(teams, showBetTip, {this, &LeagueGroup32View::clickCellHandler});
		group32CellMap[number] = &cell;
		showBetTip = false;
		groupTable->arrange();
		co_await nextFrame();
	}
	if (!currentUserLeagueView) co_return;
	const auto heightOf = [&](std::int32_t group) { return group32CellMap.at(group)->node().position().y; };
	scrollView->moveBy({0, heightOf(groupMap.begin()->first) - heightOf(currentUserLeagueView->subGroup)});
	scrollView->restrict(true);
}

void LeagueGroup32View::clickCellHandler(const std::vector<UserLeagueView>& subGroupUsers) {
	if (auto* bets =
			MainController::instance().popViewAs<LeagueGroup32BetView>(VHConstanString::VIEW_LEAGUE_GROUP_32_BET_VIEW))
		bets->init(subGroupUsers, {this, &LeagueGroup32View::afterBetHandler});
}

void LeagueGroup32View::mySchedule() {
	if (!currentUserLeagueView) return;
	if (auto* schedule =
			MainController::instance().popViewAs<LeagueMyScheduleView>(VHConstanString::VIEW_LEAGUE_MY_SCHEDULE))
		schedule->init4Group32(groupMap.at(currentUserLeagueView->subGroup));
}
