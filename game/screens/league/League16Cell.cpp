#include "game/screens/league/League16Cell.h"

#include "game/app/MainController.h"
#include "game/app/VHConstanString.h"
#include "game/data/competition/UserBetRecordDao.h"
#include "game/data/player/CurrentPlayer.h"
#include "game/screens/league/LeagueBetView.h"

void League16Cell::initCell(
	const League& currentLeague, const Team& leftTeamView, const Team& rightTeamView, bool showBetStatus) {
	league = currentLeague;
	leftTeam = leftTeamView;
	rightTeam = rightTeamView;
	takesBets = showBetStatus;
	leftTeam ? left->show(*leftTeam) : left->hide();
	rightTeam ? right->show(*rightTeam) : right->hide();
	waits->setActive(!leftTeam || !rightTeam);
	if (leftTeam || rightTeam) waits->setPosition((leftTeam ? right : left)->node().position() + Vec3(24, 0));
	left->showNoOutcome();
	right->showNoOutcome();
	selectedObject->setActive(false);
	if (!leftTeam || !rightTeam) return;

	const std::int64_t own = currentPlayer().id;
	selectedObject->setActive(
		league.phase != League::PHASE_FINAL && (leftTeam->userId == own || rightTeam->userId == own));
	if (!takesBets) return; // what its teams have played so far was against others
	if (leftTeam->isGroupOver(*rightTeam)) {
		const bool leftWins = leftTeam->isWinToUser(*rightTeam);
		left->showOutcome(leftWins);
		right->showOutcome(!leftWins);
	}
	refreshBetStatus();
}

void League16Cell::refreshBetStatus() {
	const auto bet =
		DaoManager::userBetRecordDao->getByLeaguePhaseSubGroup(league.id, league.phase, leftTeam->subGroup);
	if (!bet || betMark) return;
	LeagueTeam& team = bet->targetUserId == leftTeam->userId ? *left : *right;
	betMark = &Layout::create("Prefabs/alreadyBetSprite", &team.crest());
	betMark->setPosition({55, -45, 0});
}

void League16Cell::onClickCell() {
	if (!leftTeam || !rightTeam || !takesBets) return;
	if (auto* bets = MainController::instance().popViewAs<LeagueBetView>(VHConstanString::VIEW_LEAGUE_BET_VIEW))
		bets->init(leftTeam->userId, rightTeam->userId, league.id, league.phase, leftTeam->subGroup,
			{this, &League16Cell::refreshBetStatus});
}
