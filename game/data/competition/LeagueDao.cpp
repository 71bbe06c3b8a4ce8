#include "game/data/competition/LeagueDao.h"

#include "game/data/time/GameTime.h"

TABLE(League, .group = TableGroup::Activity, .key = "id")

void LeagueDao::clearAndInsert(const std::vector<League>& leagues) const {
	clear();
	insert(leagues);
}

void LeagueDao::clearAndInsert(const std::optional<std::vector<League>>& leagues) const {
	clearAndInsert(leagues.value_or(std::vector<League>()));
}

std::optional<League> LeagueDao::getActivateLeague() const {
	const engine::DateTime now = GameTime::instance().currentTime();
	return getCachObject<League>("select * from League where qualifierBeginTimeFormate<? and finalEndTimeFormate>? "
								 "order by session desc, id desc limit 1",
		now.addDays(1), now.addDays(-1));
}
