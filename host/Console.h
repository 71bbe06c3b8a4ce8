#pragma once

#include <cstdint>
#include <functional>
#include <istream>
#include <string>

class Host;
class Player;
class Server;

// Whoever started the host may steer it through its standard input, a command a line, each answered by "ok" or "error: "
// and the reason. Tests rely on it; nobody else can reach it. The host ends when that input does.
//
//	clock 2030-03-04 12:00:00     the time stands there until the next such command
//	seed 7                        draws repeat from here
//	grant CASH_COIN 500           a gift to the player who logged in last; "grant PROP 3 922" names which
//	set pvePower 5                any number of that player's own record
//	strength 60                   the next opponents have so much of their strength, in percent
//	version 2                     there is a newer game than this one
//	garble 2                      the next two answers arrive damaged
class Console {
public:
	Console(Host& host, Server& server) : host(host), server(server) {}
	void run(); // until the input ends

private:
	void carryOut(const std::string& line);
	static std::int64_t nextNumber(std::istream& words);
	void setNumber(std::istream& words);
	void give(std::istream& words);
	void changePlayer(const std::function<void(Player&)>& change); // who logged in last
	Host& host;
	Server& server;
};
