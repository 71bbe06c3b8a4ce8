#include "host/Attacks.h"

#include "engine/core/Random.h"
#include "host/Calendar.h"
#include "host/Managers.h"

#include <algorithm>
#include <cmath>

using engine::DateTime;
using engine::Random;

namespace {

constexpr std::int64_t attacksPerDay = 3;
constexpr std::size_t mostAtOnce = 10;

// The moment of the n-th attack since the earliest possible date; each has its own third of a day.
DateTime momentOf(std::int64_t attack, Random& draws) {
	constexpr std::int64_t milliseconds = 86'400'000 / attacksPerDay;
	return DateTime::fromMilliseconds(attack * milliseconds + draws.integer(0, milliseconds - 1));
}

// The stronger team usually wins.
void play(Attack& attack, std::int64_t ownStrength, Random& draws) {
	const double his = std::pow(double(attack.attacker.fightCapacity), 3), own = std::pow(double(ownStrength), 3);
	const auto fewer = std::int32_t(draws.integer(0, 2)), more = fewer + std::int32_t(draws.integer(1, 2));
	const bool hasWon = draws.real(0, his + own) < his;
	attack.goals = hasWon ? more : fewer;
	attack.conceded = hasWon ? fewer : more;
}

} // namespace

std::vector<Attack> newAttacks(Player& player, const std::string& mode, const std::vector<PvpUser>& rivals) {
	const DateTime now = DateTime::now();
	const std::string asked = "attacks seen " + mode, beaten = "attacks provoked " + mode;
	const DateTime last = std::min(now, DateTime::fromMilliseconds(player.fact(asked, now.totalMilliseconds())));
	player.setFact(asked, now.totalMilliseconds());

	std::vector<Attack> attacks;
	const std::int64_t newest = (dayOf(now) + 1) * attacksPerDay - 1, oldest = dayOf(last) * attacksPerDay;
	for (std::int64_t number = newest; number >= oldest && attacks.size() < mostAtOnce && !rivals.empty(); --number) {
		Random draws(std::uint64_t(number) * 1'000'003 + std::uint64_t(player.id) + std::hash<std::string>()(mode));
		Attack attack;
		attack.moment = momentOf(number, draws);
		if (attack.moment - last <= 0 || attack.moment - now > 0) continue;
		attack.attacker = rivals[draws.index(rivals.size())];
		play(attack, player.user.totalFightCapacity, draws);
		attacks.push_back(attack);
	}
	std::ranges::reverse(attacks);

	if (const std::int64_t avenger = player.fact(beaten); !attacks.empty() && avenger != 0) {
		attacks.back().attacker = someone(player, avenger); // the win may have taken the player far away from them
		attacks.back().isRevenge = true;
		player.setFact(beaten, 0);
	}
	return attacks;
}

void forgetOldAttacks() {
	constexpr std::int64_t kept = 50;
	for (const std::string table : {"UserRankRecord", "UserArenaRecord"})
		engine::Database::current().execute(
			"delete from " + table + " where id not in (select id from " + table + " order by id desc limit ?)",
			{kept});
}

void provoke(Player& player, const std::string& mode, std::int64_t rival) {
	player.setFact("attacks provoked " + mode, rival);
}
