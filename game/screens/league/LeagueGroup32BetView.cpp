#include "game/screens/league/LeagueGroup32BetView.h"

#include "engine/core/Numbers.h"
#include "engine/core/Text.h"
#include "game/data/competition/BetConfigDao.h"
#include "game/data/competition/LeagueDao.h"
#include "game/data/competition/UserBetRecordDao.h"
#include "game/data/config/GameDataDao.h"
#include "game/data/player/CurrentPlayer.h"
#include "game/screens/league/LeagueGroup32BetCell.h"

void LeagueGroup32BetView::init(const std::vector<UserLeagueView>& teams, BetHandler handler) {
	uls = teams;
	betHandler = std::move(handler);
	groupIndexLabel->setText(uls.front().getGroupDesc());
	refreshView();
}

void LeagueGroup32BetView::refreshView() {
	leftCoinLabel->setText(std::to_string(currentPlayer().gameCoin));
	const UserLeagueView& first = uls.front();
	const auto league = DaoManager::leagueDao->getActivateLeague();
	const auto bet =
		DaoManager::userBetRecordDao->getByLeaguePhaseSubGroup(first.leagueId, League::PHASE_GROUP32, first.subGroup);
	const auto tunables = DaoManager::gameDataDao->getGameData();
	const bool closed = !bet && !(league && league->canBet(League::PHASE_GROUP32));
	betTipsLabel->setText(closed ? interfaceText("league.bet.tips.miss")
								 : engine::replace(interfaceText("league.bet.tips.group32"), "{odds}",
									   tunables ? engine::shortestText(tunables->leagueGroup32Odds) : "-"));
	const auto stake = league ? DaoManager::betConfigDao->getByPhase(league->phase) : std::nullopt;
	resetGrid(*table);
	for (std::size_t i = 0; i < uls.size(); ++i)
		Layout::create<LeagueGroup32BetCell>("Prefabs/leagueGroup32BetCell", &table->node())
			.initCell(league, stake, std::int32_t(i), uls[i], bet, {this, &LeagueGroup32BetView::afterBetHandler});
	table->arrange();
}

void LeagueGroup32BetView::afterBetHandler() {
	refreshView();
	betHandler(uls.front().subGroup);
}
