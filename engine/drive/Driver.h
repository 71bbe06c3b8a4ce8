#pragma once

#include "engine/core/Vector.h"

#include <functional>
#include <map>
#include <stdexcept>
#include <string>
#include <vector>

namespace engine {

class Driver;

// Why a command could not be carried out, in words for whoever typed it.
struct DriveError : std::runtime_error {
	using std::runtime_error::runtime_error;
};

// A command's arguments, taken word by word. A word in quotes may hold blanks.
class Words {
public:
	explicit Words(std::string text) : text(std::move(text)) {}

	bool empty() const;
	std::string next(const char* what); // throws "it needs a name" if it is missing
	double nextNumber(const char* what);
	bool nextIsQuoted() const;
	std::string rest(); // everything that is left, as typed

private:
	std::string text;
	std::size_t place = 0;
};

// A command of the driver. Each part of the game registers its own, from its own file:
//
//	static const DriveCommand toast("toast", [](Driver&, Words&) { return lastToast(); });
struct DriveCommand {
	using Run = std::function<std::string(Driver& driver, Words& words)>;
	DriveCommand(const char* name, Run run);
};

// Plays the game through typed commands, as a player would: with the pointer and the keys, on what is shown.
class Driver {
public:
	// Carries out one line and returns "ok", what was asked for, or "error: " and the reason.
	std::string run(const std::string& line);

	void step(int frames = 1);            // game time only moves here, after the pending answers have come
	std::string screen();                 // the name of the one on top
	void tap(Vec2 place, int frames = 1); // held for that many frames
	void drag(Vec2 from, Vec2 to);

	std::map<std::string, std::string> kept; // what $NAME stands for
};

} // namespace engine
