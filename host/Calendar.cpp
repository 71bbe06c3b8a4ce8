#include "host/Calendar.h"

#include "game/data/player/User.h"
#include "game/data/time/GameTime.h"
#include "host/FreeRecruit.h"
#include "host/Seasons.h"

#include <algorithm>

using engine::DateTime;

namespace {

constexpr std::int64_t secondsOfDay = 86'400;

// Timers are kept as the moment at which something is due, so that they run on while nobody plays.
void growPower(Player& player, const char* timer, std::int64_t& power, std::int64_t most, double seconds,
	std::int64_t& secondsLeft) {
	const std::int64_t now = secondsNow(), period = std::int64_t(seconds);
	std::int64_t due = std::min(player.fact(timer, now + period), now + period);
	if (due <= now && power < most) {
		const std::int64_t grown = std::min(most - power, 1 + (now - due) / period);
		power += grown;
		due += grown * period;
	}
	if (power >= most) due = now + period;
	player.setFact(timer, due);
	secondsLeft = due - now;
}

void followClock(Player& player) {
	constexpr std::int64_t corrections = 60; // clocks are corrected by some seconds every day
	const std::int64_t now = secondsNow(), before = player.fact("clock", now);
	player.setFact("clock", now);
	if (before - now <= corrections) return;
	ClockPutBack::run(player, double(before - now));
	player.reload();
}

const ClockPutBack moveFacts([](Player&, double seconds) {
	engine::Database::current().execute(
		"update HostFact set value = value - ? where name like '%Due'", {std::int64_t(seconds)});
});

} // namespace

bool begins(Player& player, const char* name, std::int64_t value) {
	if (player.fact(name, -1) == value) return false;
	player.setFact(name, value);
	return true;
}

bool hasBegun(Player& player, const std::string& name, std::int64_t number) {
	const std::string met = name + " by the clock";
	const std::int64_t last = player.fact(name, -1), before = player.fact(met, last);
	if (number != before) player.setFact(met, number);
	if (number <= before || number == last) return false;
	player.setFact(name, number);
	return true;
}

std::int64_t daysSince(Player& player, const std::string& day) {
	const std::int64_t days = std::max<std::int64_t>(1, today() - player.fact(day, today() - 1));
	player.setFact(day, today());
	return days;
}

std::int64_t secondsNow() {
	return DateTime::now().totalMilliseconds() / 1000;
}

std::int64_t dayOf(DateTime moment) {
	return moment.totalMilliseconds() / 1000 / secondsOfDay;
}

std::int64_t weekOf(DateTime moment) {
	return dayOf(moment) / 7; // the earliest possible date was a Monday
}

std::int64_t today() {
	return dayOf(DateTime::now());
}

std::int64_t presentDay(const Player& player) {
	return player.fact("day", today());
}

std::int64_t secondsLeftToday() {
	return secondsOfDay - secondsNow() % secondsOfDay;
}

void passTime(Player& player) {
	followClock(player);
	User& user = player.user;
	growPower(
		player, "pvePowerDue", user.pvePower, User::MAX_PVE_POWER, GameTime::TIME_PVE_POWER, user.increasePvePowerTime);
	growPower(
		player, "pvpPowerDue", user.pvpPower, User::MAX_PVP_POWER, GameTime::TIME_PVP_POWER, user.increasePvpPowerTime);
	FreeRecruit::passTime(player);

	renewSeasons(player);
	if (begins(player, "date", today())) OtherDate::run(player);
	if (hasBegun(player, "day", today())) Midnight::run(player);
	if (hasBegun(player, "week", weekOf(DateTime::now()))) NewWeek::run(player);
}
