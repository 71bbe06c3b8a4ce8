#include "game/Session.h"

#include "engine/drive/Driver.h"
#include "engine/layout/Layout.h"
#include "engine/storage/Files.h"

using namespace engine;

namespace {

const DriveCommand view("view", [](Driver&, Words&) { return "title"; });

} // namespace

Session::Session(const Options& options) : shown(stage, options.screen) {
	if (!options.dataFolder.empty()) setDataFolder(options.dataFolder);
	Layout::create("Prefabs/title");
}
