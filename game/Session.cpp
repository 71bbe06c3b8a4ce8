#include "game/Session.h"

#include "engine/http/HttpClient.h"
#include "engine/storage/Files.h"
#include "engine/storage/Settings.h"
#include "game/app/MainController.h"

#include <stdexcept>

using namespace engine;

namespace {

// Two games in one folder would overwrite each other's data.
std::string claimed(const std::string& wanted) {
	if (!wanted.empty()) setDataFolder(wanted);
	if (!claimFolder(dataFolder(), std::chrono::seconds(3))) throw std::runtime_error("The game is already running.");
	return dataFolder();
}

} // namespace

Session::Session(const Options& options) : folder(claimed(options.dataFolder)), shown(stage, options.screen) {
	if (Settings::text("serverHost").empty()) {
		host.emplace(folder);
		stage.on(Stage::Step::Input, [this] { host->revive(); });
	}
	startGame();
}

Session::~Session() {
	HttpClient::instance().reset(); // while everything that handles an answer still exists
}
