#include "game/Session.h"

#include "engine/storage/Files.h"
#include "engine/storage/Settings.h"
#include "game/app/MainController.h"

using namespace engine;

Session::Session(const Options& options) : shown(stage, options.screen) {
	if (!options.dataFolder.empty()) setDataFolder(options.dataFolder);
	if (Settings::text("serverHost").empty()) host.emplace(dataFolder() + "/host");
	startGame();
}
