#include "host/Seasons.h"

#include "game/data/activity/ActivityDao.h"
#include "game/data/competition/LeagueDao.h"
#include "game/data/config/GameDataVersionDao.h"
#include "host/Calendar.h"
#include "host/LeagueSeason.h"
#include "host/progress/Activities.h"

#include <algorithm>
#include <iterator>

using engine::DateTime;

namespace {

// One season a week, numbered on from the last. False if they are those of that week already.
bool moveTo(std::int64_t week, std::vector<League>& leagues) {
	bool moved = false;
	for (League& league : leagues) {
		const std::int64_t weeks = week - weekOf(league.qualifierBeginTimeFormate);
		moved = moved || weeks != 0;
		league.session += std::int32_t(weeks);
		for (const LeaguePhase& phase : leaguePhases)
			for (DateTime League::*moment : {phase.begin, phase.end})
				league.*moment = (league.*moment).addDays(double(weeks * 7));
	}
	return moved;
}

// A phase is the present one until its matches are over.
void renewLeagues(Player& player) {
	const DateTime now = DateTime::now();
	const std::int64_t week = weekOf(now), last = player.fact("leagueWeek", week);
	const bool isNewWeek = begins(player, "leagueWeek", week);
	std::vector<League> leagues = DaoManager::leagueDao->rows();
	if (isNewWeek) {
		// Since then, a newer version of the game may have brought the dates that it was written with.
		if (moveTo(last, leagues)) DaoManager::leagueDao->clearAndInsert(leagues);
		LeagueOver::run(player);
	}
	bool changed = moveTo(week, leagues);
	for (League& league : leagues) {
		const auto* present =
			std::ranges::find_if(leaguePhases, [&](const LeaguePhase& phase) { return now < league.*phase.end; });
		const std::string name = present == std::end(leaguePhases) ? League::PHASE_END : present->name;
		changed = changed || name != league.phase;
		league.phase = name;
		league.phaseIndex = std::int32_t(present - std::begin(leaguePhases));
	}
	if (changed) DaoManager::leagueDao->clearAndInsert(leagues);

	if (!isNewWeek) return;
	for (const char* table : {"UserLeagueRecord", "UserBetRecord"})
		if (engine::Database::current().execute("delete from " + std::string(table)) > 0) player.reload();
}

// A running number, as for days and weeks.
int monthOf(DateTime date) {
	return date.year() * 12 + date.month() - 1;
}
int lastDayOf(int month) {
	int day = 31;
	while (DateTime(month / 12, month % 12 + 1, day).isNone()) --day;
	return day;
}
// The same day of another month; the last day stays the last.
DateTime inMonth(int month, DateTime date) {
	const int last = lastDayOf(month);
	const int day = date.day() == lastDayOf(monthOf(date)) ? last : std::min(date.day(), last);
	return {month / 12, month % 12 + 1, day, date.hour(), date.minute(), date.second()};
}

// What runs within one month starts afresh each month. Anything longer goes on: only its year is brought up to date.
void renewActivities(Player& player) {
	const int month = monthOf(DateTime::now());
	const bool isNewMonth = hasBegun(player, "activityMonth", month);
	std::vector<Activity> activities = DaoManager::activityDao->rows();
	bool changed = false;
	for (Activity& activity : activities) {
		const int begin = monthOf(activity.startDateTime), end = monthOf(activity.endDateTime);
		const bool isMonthly = begin == end;
		if (isMonthly && isNewMonth) forgetActivity(player, activity);
		const int later = isMonthly ? month - begin : (month / 12 - begin / 12) * 12;
		if (later == 0) continue;
		activity.startDateTime = inMonth(begin + later, activity.startDateTime);
		activity.endDateTime = inMonth(end + later, activity.endDateTime);
		changed = true;
	}
	if (!changed) return;
	DaoManager::activityDao->clear();
	DaoManager::activityDao->insert(activities);

	// Another version makes the game load the new dates.
	constexpr std::int64_t packagedVersions = 1'000'000;
	GameDataVersion versions = Player::tableVersions();
	versions.activityVersion = month * packagedVersions + versions.activityVersion % packagedVersions;
	DaoManager::gameDataVersionDao->update(versions);
}

} // namespace

void renewSeasons(Player& player) {
	renewLeagues(player);
	renewActivities(player);
}
