// The tables of the best: all managers by their team's rating, or by its level.

#include "game/net/responses/Ranking.h"
#include "host/Calendar.h"
#include "host/Ladder.h"
#include "host/Managers.h"
#include "host/Route.h"

#include <algorithm>

namespace {

// The player's places in one of the tables.
struct Places {
	std::int64_t day = 0; // of `present`
	std::int64_t present = 0;
	std::int64_t dayBefore = 0;
	std::int64_t best = 0;
	FIELDS(Places, day, present, dayBefore, best)

	void take(std::int64_t place) {
		if (day != today()) dayBefore = present;
		day = today();
		present = place;
		best = best == 0 ? place : std::min(best, place);
	}
};

DataRankingResponse top100(Player& player, const Form& form) {
	constexpr std::size_t shown = 100;
	const std::string type = form.text("type");
	const bool byLevel = type == "USER_LEVEL";
	demand(byLevel || type == "FIGHT_CAPACITY", "There is no such table.");

	std::vector<PvpUser> all = Managers().all();
	all.push_back(asOthersSee(player));
	const auto value = [&](const PvpUser& who) { return byLevel ? std::int64_t(who.level) : who.fightCapacity; };
	std::ranges::sort(
		all, std::greater(), [&](const PvpUser& who) { return std::pair(value(who), who.fightCapacity); });

	DataRankingResponse response;
	for (std::size_t i = 0; i < all.size(); ++i) {
		const bool isPlayer = all[i].userId == player.id;
		if (i >= shown && !isPlayer) continue;
		PvpUserWithDataRanking line;
		describe(all[i], line);
		line.grade = onLadder(player, all[i]).getGrade();
		line.dataRankingType = type;
		line.statisticsValue = value(all[i]);
		line.ranking = line.bestRanking = std::int64_t(i) + 1;
		if (isPlayer) {
			Places places = player.record<Places>("places " + type);
			places.take(line.ranking);
			player.setRecord("places " + type, places);
			line.lastRanking = places.dayBefore;
			line.bestRanking = places.best;
			response.data.myDataRankingInfo = line;
		}
		if (i < shown) response.data.pvpUserWithDataRankingList.push_back(line);
	}
	response.data.leftRefreshMilliseconds = secondsLeftToday() * 1000;
	return response;
}
ROUTE("/dataRanking/top100.html", top100)

} // namespace
