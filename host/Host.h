#pragma once

#include "game/data/App.h"
#include "host/Accounts.h"
#include "host/Form.h"
#include "host/Player.h"

#include <cstdint>
#include <list>
#include <memory>
#include <mutex>
#include <optional>
#include <string>

class Route;
class Visit;

// The game host: answers one request after the other, each completely or not at all.
class Host {
public:
	// Keeps everything in that folder.
	explicit Host(std::string folder);

	struct Request {
		std::string path;
		Form form;
		std::string session; // the cookie's value
		std::string number;  // stays the same when a request that got no answer is repeated
	};
	struct Reply {
		int status = 200;
		std::string body;
		std::string type = "application/json; charset=utf-8";
		std::string newSession; // for the game to keep; empty if nothing changes
	};
	Reply answer(const Request& request);

	Accounts accounts;
	Player& player(std::int64_t id); // makes the player's file if there is none
	bool hasPlayer(std::int64_t id) const;
	// Where the game finds the host, according to the server list.
	std::string address = "127.0.0.1";
	std::string port;

	std::mutex mutex;                                      // held by whoever works on the host's data
	std::optional<std::uint64_t> seed;                     // for the draws of the next answers
	int newestVersion = CurrentBundleVersion::versionCode; // of the game: older ones are sent to get it

private:
	Reply carryOut(const Route& route, Visit& visit);
	std::string fileOf(std::int64_t player) const;

	std::string folder;
	std::list<std::unique_ptr<Player>> players; // the one who asked last comes first
};

// One request and who sent it.
class Visit {
public:
	Visit(Host& host, const Host::Request& request) : host(host), request(request) {}

	Host& host;
	const Host::Request& request;
	std::string newSession;
	std::string contentType;

	// From here on the sender is that player.
	void logIn(std::int64_t player);
	void enter(std::int64_t player); // for this request only
	void demandLogin() const;
	Player& founder(); // the player who is logged in, with a file from now on

	Player* player = nullptr; // whose session it is; null without one, and before the team is founded

private:
	void open();

	std::int64_t account = 0; // whose session it is; 0 without one
};
