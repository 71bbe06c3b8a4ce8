#include "game/net/responses/LeagueCup.h"

#include "game/data/competition/LeagueDao.h"

engine::Routine LeagueHomeResponse::responseSuccess() {
	co_await VHResponse::responseSuccess();
	DaoManager::leagueDao->clearAndInsert(data.leagues);
	co_await engine::nextFrame();
}
