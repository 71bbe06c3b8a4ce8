#include "host/Console.h"

#include "engine/core/Clock.h"
#include "engine/json/Json.h"
#include "game/data/player/User.h"
#include "game/data/player/UserTutorialDao.h"
#include "game/data/squad/UserFootballerDao.h"
#include "host/Host.h"
#include "host/Ladder.h"
#include "host/Rewards.h"
#include "host/Server.h"
#include "host/Squad.h"

#include <cstdio>
#include <iomanip>
#include <iostream>
#include <map>
#include <sstream>
#include <string>

namespace {

std::int64_t nextNumber(std::istream& words) {
	std::int64_t number = 0;
	if (!(words >> number)) throw std::runtime_error("a number is missing");
	return number;
}

} // namespace

void Console::run() {
	for (std::string line; std::getline(std::cin, line);) {
		const std::lock_guard lock(host.mutex);
		try {
			carryOut(line);
			std::puts("ok");
		} catch (const std::exception& error) {
			std::printf("error: %s\n", error.what());
		}
		std::fflush(stdout);
	}
}

void Console::carryOut(const std::string& line) {
	static const std::map<std::string, void (Console::*)(std::istream&)> commands{
		{"clock", &Console::stopClock},
		{"seed", &Console::seedDraws},
		{"version", &Console::setVersion},
		{"garble", &Console::garble},
		{"set", &Console::setNumber},
		{"grant", &Console::give},
		{"add", &Console::addRow},
		{"strength", &Console::setStrength},
		{"grade", &Console::setGrade},
		{"day", &Console::beginDay},
		{"tutorials", &Console::setTutorials},
		{"signout", &Console::endSession},
	};
	std::istringstream words(line);
	std::string name;
	words >> name;
	const auto command = commands.find(name);
	if (command == commands.end()) throw std::runtime_error("there is no command " + name);
	(this->*command->second)(words);
}

void Console::stopClock(std::istream& words) {
	std::string time;
	std::getline(words >> std::ws, time);
	engine::Clock::stop(engine::DateTime::parse(time));
}

void Console::seedDraws(std::istream& words) {
	host.seed = std::uint64_t(nextNumber(words));
}

void Console::setVersion(std::istream& words) {
	host.newestVersion = int(nextNumber(words));
}

void Console::garble(std::istream& words) {
	server.garbled = int(nextNumber(words));
}

void Console::setNumber(std::istream& words) {
	std::string name;
	words >> name;
	const std::int64_t number = nextNumber(words);
	changePlayer([&](Player& player) {
		engine::JsonValue record = engine::JsonValue::of(player.user);
		if (!record.has(name)) throw std::runtime_error("a player has no " + name);
		player.user = record.set(name, number).to<User>();
	});
}

void Console::give(std::istream& words) {
	RewardDetail item;
	words >> item.type;
	item.amount = std::int32_t(nextNumber(words));
	words >> item.linkId;
	changePlayer([&](Player& player) { grant(player, std::vector{item}); });
}

// The host fills in the row's id and owner. The game gets it by loading everything again, which it does at once.
void Console::addRow(std::istream& words) {
	std::string name;
	words >> name;
	const Table* table = Table::find(name);
	if (!table || table->group() != TableGroup::User) throw std::runtime_error("a player has no table " + name);
	changePlayer([&](Player& player) {
		const std::unique_ptr<CachObject> row = table->make();
		const auto set = [&](const std::string& column, const std::string& value) {
			const Table::Column* found = table->column(column);
			return found && table->set(*row, *found, value);
		};
		set("id", std::to_string(player.newId()));
		set("userId", std::to_string(player.id));
		for (std::string column, value; std::getline(words >> std::ws, column, '=') && words >> std::quoted(value);)
			if (!set(column, value)) throw std::runtime_error(name + " takes no " + column + "=" + value);
		table->insert(*row);
		player.reload();
	});
}

void Console::setStrength(std::istream& words) {
	const std::int64_t wanted = nextNumber(words);
	changePlayer([&](Player& player) {
		const double factor = double(wanted) / double(player.user.totalFightCapacity);
		for (UserFootballer& footballer : DaoManager::userFootballerDao->queryTeamFootballers()) {
			improve(footballer, factor);
			player.update(footballer);
		}
		rateTeam(player);
	});
}

void Console::setGrade(std::istream& words) {
	const auto grade = std::int32_t(nextNumber(words));
	if (grade < 1 || grade > UserRank::MAX_GRADE) throw std::runtime_error("there is no such grade");
	changePlayer([&](Player& player) {
		UserRank standing = standingOf(player);
		standing.grade = grade;
		keepStanding(player, standing);
	});
}

// The clock stays as it is.
void Console::beginDay(std::istream&) {
	changePlayer([](Player& player) { Midnight::run(player); });
}

// Leaves only the tutorials from the first type to the last unfinished.
void Console::setTutorials(std::istream& words) {
	const std::int64_t first = nextNumber(words);
	std::int64_t last = first;
	words >> last;
	changePlayer([&](Player& player) {
		for (UserTutorial row : DaoManager::userTutorialDao->rows()) {
			row.finished = row.tutorialType < first || row.tutorialType > last;
			DaoManager::userTutorialDao->update(row);
		}
		player.reload();
	});
}

void Console::endSession(std::istream&) {
	host.accounts.begin();
	host.accounts.endSessions(host.accounts.lastPlayer());
	host.accounts.commit();
}

void Console::changePlayer(const std::function<void(Player&)>& change) {
	const std::int64_t last = host.accounts.lastPlayer();
	if (last == 0) throw std::runtime_error("nobody has logged in yet");
	Player& player = host.player(last);
	player.begin();
	try {
		change(player);
	} catch (...) {
		player.rollback();
		throw;
	}
	player.commit();
}
