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
			carryOut(line.c_str());
			std::puts("ok");
		} catch (const std::exception& error) {
			std::printf("error: %s\n", error.what());
		}
		std::fflush(stdout);
	}
}

void Console::carryOut(const char* line) {
	std::istringstream words(line);
	std::string command;
	words >> command;
	if (command == "clock") {
		std::string time;
		std::getline(words >> std::ws, time);
		return engine::Clock::stop(engine::DateTime::parse(time));
	}
	std::string type;
	if (command == "grant" || command == "set") words >> type;
	std::int64_t number = 0, link = 0;
	if (!(words >> number)) throw std::runtime_error(command + " needs a number");
	words >> link;
	const auto changePlayer = [&](const auto& change) {
		Player& player = host.player(host.accounts.lastPlayer());
		player.begin();
		try {
			change(player);
		} catch (...) {
			player.rollback();
			throw;
		}
		player.commit();
	};
	if (command == "seed")
		host.seed = std::uint64_t(number);
	else if (command == "strength")
		host.opponentStrength = int(number);
	else if (command == "version")
		host.newestVersion = int(number);
	else if (command == "garble")
		server.garbled = int(number);
	else if (command == "set")
		changePlayer([&](Player& player) {
			engine::JsonValue record = engine::JsonValue::of(player.user);
			if (!record.has(type)) throw std::runtime_error("a player has no " + type);
			player.user = record.set(type, number).to<User>();
		});
	else if (command == "grant") {
		RewardDetail item;
		item.type = type;
		item.amount = std::int32_t(number);
		item.linkId = link;
		changePlayer([&](Player& player) { grant(player, std::vector{item}); });
	} else
		throw std::runtime_error("there is no command " + command);
}
