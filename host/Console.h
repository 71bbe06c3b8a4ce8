#pragma once

#include <cstdint>
#include <functional>
#include <istream>
#include <string>

class Host;
class Player;
class Server;

// Lets whoever started the host control it through its standard input: a command a line, each answered by "ok" or by
// "error: " and the reason (docs/host.md lists them). Tests rely on it; nobody else can reach it. The host ends when
// that input does.
class Console {
public:
	Console(Host& host, Server& server) : host(host), server(server) {}
	void run(); // until the input ends

private:
	void carryOut(const std::string& line);

	// The commands. From the fifth on they are about the player who logged in last.
	void stopClock(std::istream& words);
	void seedDraws(std::istream& words);
	void setVersion(std::istream& words);
	void garble(std::istream& words);
	void setNumber(std::istream& words);
	void give(std::istream& words);
	void addRow(std::istream& words);
	void setStrength(std::istream& words);
	void setGrade(std::istream& words);
	void beginDay(std::istream& words);
	void setTutorials(std::istream& words);
	void endSession(std::istream&);

	void changePlayer(const std::function<void(Player&)>& change);
	Host& host;
	Server& server;
};
