#pragma once

#include "game/opening/match/Words.h"

#include <cstddef>
#include <string>
#include <vector>

namespace zuqiu {

// Runs the great match step by step, as written in "t_script". The README next to that file explains its words.
class Script {
public:
	explicit Script(TQiuchang& match);

	void advance();                                                  // by a frame, in which at most one step is done
	void tap(const std::string& control) { scene.tapped = control; } // by the user: "shot" or "skill"

private:
	static const Words<bool> waits; // asked once a frame until they are over
	static const Words<void> actions;

	struct Step {
		int number;
		Words<bool>::Call isOver;
		std::vector<Words<void>::Call> actions; // what happens then
	};
	void read(const std::string& line);

	Scene scene;
	std::vector<Step> steps;
	std::size_t next = 0;
};

} // namespace zuqiu
