#include "game/screens/league/LeagueBet.h"

#include "game/app/MainController.h"
#include "game/data/competition/LeagueDao.h"
#include "game/data/player/CurrentPlayer.h"
#include "game/net/Answer.h"
#include "game/net/Net.h"
#include "game/net/responses/LeagueCup.h"

Routine placeLeagueBet(
	std::string phase, std::int32_t subGroup, std::int64_t targetUserId, BetConfig stake, Handler<std::int32_t> done) {
	const auto tell = [](const char* key) { MainController::instance().showToastMessage(interfaceText(key)); };
	const auto league = DaoManager::leagueDao->getActivateLeague();
	if (!league || !league->canBet(phase)) {
		tell("league.bet.fail");
		co_return;
	}
	if (currentPlayer().gameCoin < stake.amount) {
		tell("league.bet.gold.not.enough");
		co_return;
	}
	Answer<BetResponse> bet(Net::URL_BET,
		{{"subGroup", std::to_string(subGroup)}, {"targetUserId", std::to_string(targetUserId)},
			{"betConfigId", std::to_string(stake.id)}});
	co_await bet;
	if (!bet->success) co_return;
	tell("league.bet.success");
	done(bet->data.targetUserBetCount);
}
