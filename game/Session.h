#pragma once

#include "engine/core/Stage.h"
#include "engine/graphics/Screen.h"
#include "game/net/LocalHost.h"

#include <optional>
#include <string>

// One run of the game, be it in the window or through the driver. It plays against a host of its own.
class Session {
public:
	struct Options {
		engine::Screen::Options screen;
		std::string dataFolder; // the user's own, if none is given
	};
	explicit Session(const Options& options);
	~Session();

	engine::Screen& screen() { return shown; }

private:
	std::string folder;            // of the data; no other run can use it meanwhile
	std::optional<LocalHost> host; // unless the settings name another one
	engine::Stage stage;
	engine::Screen shown;
};
