#include "game/app/MainController.h"

#include "engine/core/Text.h"
#include "engine/drive/Driver.h"
#include "engine/drive/Finder.h"
#include "engine/graphics/Screen.h"
#include "engine/skeleton/Figure.h"
#include "engine/widgets/Motion.h"

#include <cmath>
#include <map>

// What the shell adds for playing the game by typed commands.

namespace {

using engine::DriveCommand;
using engine::Driver;
using engine::Words;

// The screen on top and, on the second line, all open ones from the bottom up.
const DriveCommand view("view", [](Driver&, Words&) {
	const MainController& main = MainController::instance();
	if (!main.currentView()) return std::string("none");
	std::vector<std::string> open;
	for (const auto& one : main.views()) open.push_back(one->viewName);
	return main.currentView()->viewName + "\n" + engine::join(open, " ");
});

void openScreen(Driver& driver, const std::string& name) {
	if (!MainController::instance().gotoView(name)) throw engine::DriveError("it doesn't open");
	driver.step();
}

const DriveCommand open("open", [](Driver& driver, Words& words) {
	openScreen(driver, words.next("the screen's name"));
	return std::string("ok");
});

// Where everything on the top screen is, except for what moves by itself.
using Places = std::map<std::string, engine::Rect>;
Places places() {
	Places all;
	for (const Widget* widget : MainController::instance().currentView()->node().getAllBelow<Widget>())
		if (widget->node().isShown() && !widget->get<engine::Figure>() &&
			!widget->node().getAbove<engine::PositionTween>())
			all[engine::pathOf(widget->node())] = onScreen(widget->node(), widget->bounds());
	return all;
}

std::vector<std::string> differences(const Places& pulled, const Places& opened) {
	constexpr float tolerance = 6; // the texts of countdowns change
	const auto differ = [](const engine::Rect& a, const engine::Rect& b) {
		return std::abs(a.left - b.left) > tolerance || std::abs(a.right() - b.right()) > tolerance ||
			std::abs(a.bottom - b.bottom) > tolerance || std::abs(a.top() - b.top()) > tolerance;
	};
	std::vector<std::string> all;
	for (const auto& [path, place] : opened) {
		const auto found = pulled.find(path);
		if (found == pulled.end())
			all.push_back(path + " is missing");
		else if (differ(found->second, place))
			all.push_back(path + " stands elsewhere");
	}
	for (const auto& [path, place] : pulled)
		if (!opened.contains(path)) all.push_back(path + " is left over");
	return all;
}

// Whether a screen looks the same after the window was pulled to another shape, and back, as when it is opened there.
const DriveCommand reshape("reshape", [](Driver& driver, Words& words) {
	const std::string name = words.next("the screen's name");
	const auto placesAt = [&](int width, bool opens) {
		engine::Screen::current().resize(width, 768);
		if (opens) openScreen(driver, name);
		driver.step(120);
		return places();
	};
	constexpr int wide = 1366, narrow = 1024;
	const Places opened = placesAt(wide, true), pulled = placesAt(narrow, false), back = placesAt(wide, false);
	std::vector<std::string> faults = differences(pulled, placesAt(narrow, true));
	for (const std::string& fault : differences(back, opened)) faults.push_back("back: " + fault);
	placesAt(wide, false);
	if (faults.empty()) return std::string("ok");
	faults.resize(std::min<std::size_t>(faults.size(), 8));
	throw engine::DriveError(engine::join(faults, "\n"));
});

const DriveCommand toast("toast", [](Driver&, Words&) { return MainController::instance().lastToast(); });

} // namespace
