#pragma once

#include "engine/core/Vector.h"

#include <functional>
#include <map>
#include <stdexcept>
#include <string>
#include <vector>

namespace engine {

class Driver;

// Why a command could not be carried out, in words for the one who typed it.
struct DriveError : std::runtime_error {
	using std::runtime_error::runtime_error;
};

// What stands behind a command's name, taken word by word. A word in quotes may hold blanks.
class Words {
public:
	explicit Words(std::string text) : text(std::move(text)) {}

	bool empty() const;
	std::string next(const char* what); // throws where it is missing: "tap needs a name"
	double nextNumber(const char* what);
	bool nextIsQuoted() const;
	std::string rest(); // all that is left, as it was typed

private:
	std::string text;
	std::size_t place = 0;
};

// A command of the driver. Every part of the game offers its own, from its own file:
//
//	static const DriveCommand toast("toast", [](Driver&, Words&) { return lastToast(); });
struct DriveCommand {
	using Run = std::function<std::string(Driver& driver, Words& words)>;
	DriveCommand(const char* name, Run run);
};

// Plays the game by typed commands, as a player would: through the pointer and the keys, on what is on show.
class Driver {
public:
	// Carries one line out and answers "ok", what was asked for, or "error: " and the reason.
	std::string run(const std::string& line);

	void step(int frames = 1);            // game time only moves here, once the answers that are under way have come
	std::string screen();                 // the name of the one on top
	void tap(Vec2 place, int frames = 1); // for so long
	void drag(Vec2 from, Vec2 to);

	std::map<std::string, std::string> kept; // what $NAME stands for
};

} // namespace engine
