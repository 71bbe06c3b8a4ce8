#include "tools/balance/Month.h"

#include "engine/core/Clock.h"
#include "engine/core/Random.h"
#include "engine/storage/Files.h"
#include "game/data/config/GameDataDao.h"
#include "tools/balance/Coaching.h"
#include "tools/balance/Errands.h"
#include "tools/balance/Fixtures.h"

#include <algorithm>
#include <cstdio>
#include <string>
#include <string_view>
#include <vector>

using engine::Clock;

namespace {

constexpr int days = 30;

// A player who comes every day, spends nothing but their pocket money, and acts sensibly.
class Regular {
public:
	explicit Regular(const std::string& folder) : client(folder), fixtures(client) {}

	// At noon and in the evening, when the physio is in.
	void playDay(engine::DateTime day, double minutes) {
		begun = Clock::realTime();
		for (const int hour : {12, 18}) {
			Clock::setLocalTime(day.addSeconds(hour * 3600));
			sitDown(minutes / 2);
		}
	}

	Client client;
	Fixtures fixtures;

private:
	void sitDown(double minutes) {
		constexpr int matchesInARow = 3;
		const double end = Clock::realTime() + minutes * 60;
		for (bool goesOn = true; goesOn;) {
			receivePresents(client, (Clock::realTime() - begun) / 60);
			coach(client);
			goShopping(client);
			for (int i = 0; i < matchesInARow && goesOn; ++i) goesOn = Clock::realTime() < end && fixtures.play();
		}
	}

	double begun = 0; // when the day began
};

// What a player has reached at the end of a day.
struct Standing {
	std::int64_t campaign = 0;    // matches of the chapters won
	std::int64_t wins = 0;        // with those of other kinds, each once
	std::int64_t footballers = 0; // different ones
	std::int64_t level = 0;
	std::int64_t rating = 0;
	std::int64_t grade = 0;
	std::int64_t floor = 0;
	std::int64_t formations = 0;
	std::int64_t achievements = 0;
	std::int64_t energy = 0;                              // left for the campaign
	std::array<std::int64_t, currencies.size()> earned{}; // so far
	std::array<std::int64_t, currencies.size()> kept{};

	Standing() = default;
	explicit Standing(const Regular& player)
		: campaign(count("UserLegendTollgate join LegendTollgate on id = legendTollgateId where score = 3 and "
						 "type = 'PVE_NORMAL'")),
		  wins(count("UserLegendTollgate where score = 3")), footballers(count("IllustratedHandbook")),
		  level(player.client.user.level), rating(player.client.user.totalFightCapacity), grade(player.fixtures.grade),
		  floor(player.fixtures.floor), formations(count("UserFormation")),
		  achievements(count("UserAchievement where status = 'RECEIVED'")), energy(player.client.user.pvePower),
		  earned(player.client.earned) {
		for (std::size_t i = 0; i < currencies.size(); ++i) kept[i] = player.client.user.*currencies[i].purse;
	}

private:
	static std::int64_t count(const std::string& rows) {
		return engine::Database::current().scalar("select count(*) from " + rows);
	}
};

// What is new after a day; empty if it brought nothing.
std::string newsOf(const Standing& before, const Standing& now) {
	std::string news;
	const auto tell = [&](const std::string& text) { news += (news.empty() ? "" : ", ") + text; };
	const auto tellMore = [&](std::int64_t Standing::*count, const char* what) {
		if (now.*count > before.*count) tell(std::to_string(now.*count - before.*count) + what);
	};
	tellMore(&Standing::wins, " first wins");
	tellMore(&Standing::footballers, " footballers");
	tellMore(&Standing::formations, " formations");
	tellMore(&Standing::achievements, " achievements");
	if (now.grade > before.grade) tell("grade " + std::to_string(now.grade));
	if (now.floor > before.floor) tell("floor " + std::to_string(now.floor));
	std::string opened;
	const auto levels = engine::JsonValue::of(DaoManager::gameDataDao->getGameData().value());
	for (const auto& [name, level] : levels.members()) {
		constexpr std::string_view ending = "ActiveLevel";
		if (name.ends_with(ending) && level.integer() > before.level && level.integer() <= now.level)
			opened += " " + name.substr(0, name.size() - ending.size());
	}
	if (!opened.empty()) tell("opens" + opened);
	return news;
}

// A player's month.
struct Diary {
	std::vector<Standing> evenings; // the first is from before they began
	std::vector<std::string> news;  // of each day
};

Diary playDays(int number, double minutes) {
	const engine::DateTime first(2030, 4, 1);
	Clock::stop(first);
	engine::Random::current().seed(std::uint64_t(number));
	Regular regular(engine::dataFolder() + "/" + std::to_string(number));
	Diary diary{{Standing()}, {}};
	for (int day = 0; day < days; ++day) {
		regular.playDay(first.addDays(day), minutes);
		const Standing& before = diary.evenings.back();
		const Standing now(regular);
		diary.news.push_back(newsOf(before, now));
		diary.evenings.push_back(now);
	}
	return diary;
}

std::string shortly(double amount) {
	char text[32];
	std::snprintf(text, sizeof text, amount < 10'000 ? "%.0f" : "%.0fk", amount < 10'000 ? amount : amount / 1000);
	return text;
}

void print(const std::vector<Diary>& diaries, std::size_t day) {
	const auto average = [&](const auto& valueOf) {
		double sum = 0;
		for (const Diary& diary : diaries) sum += double(valueOf(diary));
		return sum / double(diaries.size());
	};
	const auto reached = [&](std::int64_t Standing::*value) {
		return average([&](const Diary& diary) { return diary.evenings[day].*value; });
	};
	std::printf("%3zu  %4.0f  %5.0f  %11.0f  %6.0f", day, reached(&Standing::campaign), reached(&Standing::level),
		reached(&Standing::footballers), reached(&Standing::rating));
	for (std::size_t i = 0; i < currencies.size(); ++i) {
		const double earned = average(
			[&](const Diary& diary) { return diary.evenings[day].earned[i] - diary.evenings[day - 1].earned[i]; });
		const double kept = average([&](const Diary& diary) { return diary.evenings[day].kept[i]; });
		std::printf("  %9s", (shortly(earned) + "/" + shortly(kept)).c_str());
	}
	const auto empty = std::ranges::count_if(diaries, [&](const Diary& diary) { return diary.news[day - 1].empty(); });
	if (empty > 0) std::printf("  NOTHING NEW for %zd of %zu", std::size_t(empty), diaries.size());
	std::printf("  %s\n", diaries.front().news[day - 1].c_str());
}

// The longest that anybody's income has lain idle, once they have had a currency for a week.
void printIdle(const std::vector<Diary>& diaries) {
	std::printf("kept at most, in days of income:");
	for (std::size_t i = 0; i < currencies.size(); ++i) {
		double most = 0;
		for (const Diary& diary : diaries) {
			double known = 0;
			for (const Standing& evening : diary.evenings) {
				if (evening.earned[i] > 0) ++known;
				if (known >= 7) most = std::max(most, double(evening.kept[i]) * known / double(evening.earned[i]));
			}
		}
		std::printf("  %s %.1f", currencies[i].name, most);
	}
	std::printf("\n");
}

void printLeastEnergy(const std::vector<Diary>& diaries) {
	std::int64_t least = User::MAX_PVE_POWER;
	for (const Diary& diary : diaries)
		for (std::size_t day = 1; day <= days; ++day) least = std::min(least, diary.evenings[day].energy);
	std::printf("energy left in the evening: at least %ld\n", long(least));
}

} // namespace

void playMonth(std::int32_t minutes, std::int32_t count) {
	std::vector<Diary> diaries;
	for (int number = 1; number <= count; ++number) diaries.push_back(playDays(number, minutes));
	std::printf("day  wins  level  footballers  rating");
	for (const Currency& currency : currencies) std::printf("  %9s", currency.name);
	std::printf("  new\n");
	for (std::size_t day = 1; day <= days; ++day) print(diaries, day);
	printIdle(diaries);
	printLeastEnergy(diaries);
}
