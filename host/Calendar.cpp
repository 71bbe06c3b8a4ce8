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
	std::int64_t due = std::min(player.fact(timer, now + period), now + period); // the clock may have been put back
	if (due <= now && power < most) {
		const std::int64_t grown = std::min(most - power, 1 + (now - due) / period);
		power += grown;
		due += grown * period;
	}
	if (power >= most) due = now + period;
	player.setFact(timer, due);
	secondsLeft = due - now;
}

} // namespace

bool begins(Player& player, const char* name, std::int64_t value) {
	if (player.fact(name, -1) == value) return false;
	player.setFact(name, value);
	return true;
}

std::int64_t secondsNow() {
	return DateTime::now().totalMilliseconds() / 1000;
}

std::int64_t dayOf(DateTime moment) {
	return moment.totalMilliseconds() / 1000 / secondsOfDay;
}

std::int64_t weekOf(DateTime moment) {
	return dayOf(moment) / 7; // the earliest date there is was a Monday
}

std::int64_t today() {
	return dayOf(DateTime::now());
}

std::int64_t secondsLeftToday() {
	return secondsOfDay - secondsNow() % secondsOfDay;
}

void passTime(Player& player) {
	User& user = player.user;
	growPower(
		player, "pvePowerDue", user.pvePower, User::MAX_PVE_POWER, GameTime::TIME_PVE_POWER, user.increasePvePowerTime);
	growPower(
		player, "pvpPowerDue", user.pvpPower, User::MAX_PVP_POWER, GameTime::TIME_PVP_POWER, user.increasePvpPowerTime);
	FreeRecruit::passTime(player);

	renewSeasons(player);
	if (begins(player, "day", today())) Midnight::run(player);
	if (begins(player, "week", weekOf(DateTime::now()))) NewWeek::run(player);
}
