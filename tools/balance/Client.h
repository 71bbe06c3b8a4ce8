#pragma once

#include "engine/json/Json.h"
#include "engine/storage/Database.h"
#include "game/data/config/GameData.h"
#include "game/data/player/User.h"
#include "host/Host.h"

#include <array>
#include <cstdint>
#include <functional>
#include <map>
#include <memory>
#include <string>

// What the player earns and spends.
struct Currency {
	const char* name;
	std::int64_t User::*purse;
};
inline constexpr std::array<Currency, 8> currencies{{
	{"coins", &User::gameCoin},
	{"cash", &User::cashCoin},
	{"spirit", &User::spirit},
	{"honour", &User::honorPoint},
	{"will", &User::will},
	{"souls", &User::soul},
	{"fragments", &User::popu},
	{"credit", &User::gongxian},
}};

// A player's game without screens. It asks a host in this process, and the access objects read the player's rows there.
// Everything the player does takes time.
class Client {
public:
	using Fields = std::multimap<std::string, std::string>;

	// Founds a team. The host keeps everything in that folder.
	explicit Client(const std::string& folder);

	// Returns whether the host agreed. `answer`, `message` and `user` are new then, and that many seconds have passed.
	bool ask(const std::string& path, const Fields& fields = {}, double seconds = aTap);
	engine::JsonValue answer; // the response's data
	std::string message;
	User user;

	// Changes the player's data directly, to give them things or progress.
	void change(const std::function<void(Player&)>& work);

	// Whether the team has reached the level that opens something.
	bool isOpen(std::int32_t GameData::*level) const { return user.level >= gameData.*level; }

	std::array<std::int64_t, currencies.size()> earned{}; // so far, whatever was spent

private:
	static constexpr double aTap = 2;

	void logIn();

	Host host;
	std::string session;
	std::unique_ptr<engine::Database> rows; // the player's, as the host has stored them
	GameData gameData;
};
