#pragma once

#include "game/opening/match/Directions.h"

#include <cstddef>
#include <string>
#include <vector>

namespace zuqiu {

// Leads through the great match step by step, as "t_script" tells it.
class Script {
public:
	explicit Script(TQiuchang& match);

	void advance();                       // by a frame, in which at most one step is done
	void tap(const std::string& control); // the user taps "shot" or "skill"

private:
	struct Step {
		int number;
		Wait wait;
		std::vector<Action> actions; // when the wait is over
	};
	void read(const std::string& line);

	TQiuchang& match;
	Directions directions;
	std::vector<Step> steps;
	std::size_t next = 0;
};

} // namespace zuqiu
