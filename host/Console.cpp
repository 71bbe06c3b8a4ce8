#include "host/Console.h"

#include "engine/core/Clock.h"
#include "engine/json/Json.h"
#include "host/Host.h"
#include "host/Rewards.h"
#include "host/Server.h"

#include <cstdio>
#include <iostream>
#include <sstream>
#include <string>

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
	std::istringstream words(line);
	std::string command;
	words >> command;
	if (command == "clock") {
		std::string time;
		std::getline(words >> std::ws, time);
		return engine::Clock::stop(engine::DateTime::parse(time));
	}
	if (command == "set") return setNumber(words);
	if (command == "grant") return give(words);

	const std::int64_t number = nextNumber(words);
	if (command == "seed")
		host.seed = std::uint64_t(number);
	else if (command == "version")
		host.newestVersion = int(number);
	else if (command == "garble")
		server.garbled = int(number);
	else
		throw std::runtime_error("there is no command " + command);
}

std::int64_t Console::nextNumber(std::istream& words) {
	std::int64_t number = 0;
	if (!(words >> number)) throw std::runtime_error("a number is missing");
	return number;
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
