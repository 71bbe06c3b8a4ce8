#pragma once

#include "engine/core/Node.h"

#include <string>
#include <vector>

namespace engine {
class Figure;
}

namespace zuqiu {

class TQiuchang;
class TQiuyuan;
class TQiuyuanModel;

// How the script refers to things.

// "9", or several: "12-19".
struct Players {
	int first = 0, last = 0;
};
// What plays animations: players, the effects around them ("20/0" is the first one around player 20) or around the ball
// ("ball/0"), the "panel" of the skill, and the "banner" after a goal.
struct Animated {
	std::string name; // empty for players
	Players players;
	int effect = -1; // -1 for the players themselves
};
// What can be shown, hidden and pointed at: "dimmer", "ball" …
struct Part {
	engine::Node& (*in)(TQiuchang& match) = nullptr;
};

bool parseValue(const std::string& text, Players& players);
bool parseValue(const std::string& text, Animated& animated);
bool parseValue(const std::string& text, Part& part);

// The great match as the words of its script see it.
struct Scene {
	static constexpr int firstOpponent = 11, lastPlayer = 21;

	TQiuchang& match;
	float waited = 0;       // seconds, during the current step
	std::string tapped;     // the control that the user has tapped in this frame
	bool hasSpoken = false; // the last commentary has been shown long enough

	TQiuyuan& player(int number) const;
	TQiuyuanModel& picture(int number) const;
	std::vector<engine::Figure*> figures(const Animated& animated) const;
};

} // namespace zuqiu
