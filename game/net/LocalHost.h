#pragma once

#include <optional>
#include <string>

// The game host on this machine: a process of its own that starts and ends with the game.
class LocalHost {
public:
	// Starts it on that data folder and waits until it answers; from then on the game's requests go there.
	explicit LocalHost(std::string dataFolder);
	~LocalHost();
	LocalHost(const LocalHost&) = delete;
	LocalHost& operator=(const LocalHost&) = delete;

	// Sends a command to its console; returns "ok", or "error: " and the reason.
	std::string tell(const std::string& command);
	void end();    // as if the connection were gone
	void begin();  // again, at the same address
	void revive(); // restarts it if it has died by itself

	static LocalHost* running(); // null if the game plays on another host

private:
	void kill();
	std::string readLine();
	void useIt() const;

	std::string dataFolder;
	std::string port = "0";
	int process = 0;
	int input = -1, output = -1;
	std::optional<double> nextTry; // in real time, while one that has died has no successor yet
};
