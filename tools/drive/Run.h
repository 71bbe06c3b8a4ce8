#pragma once

#include "engine/drive/Driver.h"
#include "engine/graphics/Screen.h"

#include <cstdint>
#include <map>
#include <string>
#include <vector>

// A run of typed commands. A restart ends the whole process, as the phone does, and a new one goes on with the next
// command: what must outlive it is in a file beside the game's data.
class Run {
public:
	struct Options {
		std::string data; // a new temporary folder, if none is given
		std::uint64_t seed = 1;
		int latency = 0; // frames that an answer may take
		engine::Screen::Options screen;
		std::string script; // standard input, if none is given
	};
	explicit Run(std::vector<std::string> words); // the program's own, its name first
	const Options& options() const { return chosen; }

	int play(engine::Driver& driver); // runs all commands; returns the exit code
	[[noreturn]] void restart();

private:
	void parse();
	void load();
	void save(bool goesOn);
	bool readLine(std::string& line);
	std::string statePath() const { return chosen.data + "/drive.json"; }

	std::vector<std::string> words;
	Options chosen;
	bool ownsData = false;
	engine::Driver* driver = nullptr;
	int line = 0; // the last one read
	bool failed = false;
	bool restarted = false;
	std::map<std::string, std::string> kept; // from the process before this one
};
