#pragma once

#include "engine/core/Stage.h"
#include "engine/graphics/Screen.h"

#include <string>

// One run of the game, from its first frame to its end: what the window and the driver have in common.
class Session {
public:
	struct Options {
		engine::Screen::Options screen;
		std::string dataFolder; // the user's own, if none is given
	};
	explicit Session(const Options& options);

	engine::Screen& screen() { return shown; }

private:
	engine::Stage stage;
	engine::Screen shown;
};
