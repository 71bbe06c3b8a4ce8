#include "game/app/MainController.h"

#include "engine/core/Text.h"
#include "engine/drive/Driver.h"

// What the shell offers to those who play the game by typed commands.

namespace {

using engine::DriveCommand;
using engine::Driver;
using engine::Words;

// The screen on top; on the second line all open ones from the bottom.
const DriveCommand view("view", [](Driver&, Words&) {
	const MainController& main = MainController::instance();
	if (!main.currentView()) return std::string("none");
	std::vector<std::string> open;
	for (const auto& one : main.views()) open.push_back(one->viewName);
	return main.currentView()->viewName + "\n" + engine::join(open, " ");
});

const DriveCommand open("open", [](Driver& driver, Words& words) {
	const std::string name = words.next("the screen's name");
	if (!MainController::instance().gotoView(name)) throw engine::DriveError("it doesn't open");
	driver.step();
	return std::string("ok");
});

const DriveCommand toast("toast", [](Driver&, Words&) { return MainController::instance().lastToast(); });

} // namespace
