#include "game/screens/league/LeagueMatchStart.h"

#include "game/app/MainController.h"
#include "game/app/VHConstanString.h"
#include "game/data/competition/LeagueDao.h"
#include "game/match/MatchMode.h"
#include "game/match/pitch/QiuchangView.h"
#include "game/net/Answer.h"
#include "game/net/Net.h"
#include "game/net/responses/LeagueCup.h"

Routine startLeagueMatch(std::int64_t opponentUserId) {
	if (!zuqiu::canBegin(zuqiu::MatchMode::League)) co_return;
	Answer<LeagueMatchStartResponse> match(
		Net::URL_LEAGUE_START_MATCH, {{"opponentUserId", std::to_string(opponentUserId)}});
	co_await match;
	MainController& main = MainController::instance();
	if (!match->success || !main.gotoView(VHConstanString::VIEW_QIUCHANG)) co_return;
	auto* pitch = main.currentViewAs<zuqiu::QiuchangView>();
	if (!pitch) co_return;
	pitch->initRankOrArena(match->data.userLeagueRecordId, match->data.opponentUser, match->data.opponentFootballers,
		match->data.yuanfenStones, match->data.userBuffs, zuqiu::MatchMode::League);
	if (const auto season = DaoManager::leagueDao->getActivateLeague())
		pitch->stakes.words = interfaceText("league.stakes." + season->phase);
}
