#include "engine/core/Clock.h"
#include "engine/core/Random.h"
#include "engine/drive/Driver.h"
#include "engine/drive/Finder.h"
#include "engine/graphics/Areas.h"
#include "engine/graphics/Screen.h"
#include "game/app/MainController.h"

#include <algorithm>
#include <vector>

// For the driver: the player the tutorials are made for, and the one who does everything else.

namespace {

using engine::DriveCommand;
using engine::DriveError;
using engine::Driver;
using engine::Rect;
using engine::Words;

// The layer of the tutorial that points at something.
const Node* guide() {
	const auto& controller = MainController::instance().tutorialController;
	return controller && controller->holdsScreen() ? controller->node().child(0) : nullptr;
}

// What can be pressed there; a button comes first.
std::vector<const TouchArea*> choices(const Node& guide) {
	const Node* container = guide.findBelow("container");
	const Node* blocker = guide.findBelow("blocker");
	std::vector<const TouchArea*> buttons, areas;
	for (const TouchArea* area : (container ? container : blocker)->getAllBelow<TouchArea>()) {
		const auto* button = dynamic_cast<const Button*>(area);
		if (&area->node() == blocker || !area->node().isShown() || (button && !button->isUsable())) continue;
		(button ? buttons : areas).push_back(area);
	}
	buttons.insert(buttons.end(), areas.begin(), areas.end());
	return buttons;
}

bool showsSomething(const Node& guide) {
	const Node* container = guide.findBelow("container");
	return !container || container->child(0);
}

// A tap of its own, not the second half of a double tap.
void tap(Driver& driver, Vec2 place) {
	while (engine::Touch::current().isTooEarly(place)) driver.step();
	driver.tap(place);
}

// The guide's words must not cover anything he points out.
void lookBehindWords(const Node& guide) {
	const Node* container = guide.findBelow("container"); // what he points out may have a bubble of its own
	const Node* bubble = container ? container->findBelow("bubble") : nullptr;
	if (!bubble) return;
	const Rect words = engine::onScreen(*bubble, bubble->get<Widget>()->bounds());
	for (const char* holder : {"exhibits", "container"})
		for (const Node* shown : guide.findBelow(holder)->children()) {
			const Rect place = engine::onScreen(*shown, engine::contentBounds(*shown));
			if (bubble->isBelow(*shown) || shown->name().starts_with("finger")) continue;
			if (!isEmpty(common(words, place))) throw DriveError("the guide's words hide " + shown->name());
		}
}

// Does what the tutorial shows.
void obey(Driver& driver, const Node& guide) {
	const Node* finger = guide.findBelow("finger");
	const Node* dragged = guide.findBelow("dragFinger");
	if (dragged) {
		const auto& way = *dragged->get<engine::PositionTween>();
		driver.drag(Vec2(way.from), Vec2(way.to));
	} else if (finger) {
		tap(driver, Vec2(finger->worldPosition()));
	} else {
		const auto free = choices(guide);
		tap(driver, free.empty() ? Vec2() : Vec2(free.front()->node().toWorld(free.front()->area().centre())));
	}
}

const DriveCommand follow("follow", [](Driver& driver, Words& words) {
	constexpr double patience = 30;
	const std::string text = words.empty() ? "" : words.next("what the tutorial says");
	const double end = engine::Clock::gameTime() + patience;
	while (!guide() || !showsSomething(*guide()) || (!text.empty() && engine::findText(text).empty())) {
		if (engine::Clock::gameTime() >= end)
			throw DriveError("no tutorial shows " + (text.empty() ? "anything" : "\"" + text + "\"") + "; on show is " +
				driver.screen());
		driver.step();
	}
	lookBehindWords(*guide());
	obey(driver, *guide());
	return std::string("ok");
});

// Anywhere but where the tutorial wants it.
Vec2 placeBeside(const Node* guide) {
	const Rect screen = engine::Screen::current().visible();
	engine::Random& random = engine::Random::current();
	const auto areas = guide ? choices(*guide) : std::vector<const TouchArea*>();
	while (true) {
		const Vec2 place{
			float(random.real(screen.left, screen.right())), float(random.real(screen.bottom, screen.top()))};
		if (std::ranges::none_of(
				areas, [&](const TouchArea* area) { return area->area().contains(area->node().toLocal(place)); }))
			return place;
	}
}

const DriveCommand stray("stray", [](Driver& driver, Words& words) {
	for (int left = int(words.nextNumber("how often")); left > 0; --left) {
		const Vec2 place = placeBeside(guide());
		switch (engine::Random::current().integer(0, 5)) {
		case 0:
			driver.run("key escape");
			break;
		case 1:
			driver.drag(place, placeBeside(guide()));
			break;
		default:
			driver.tap(place);
		}
	}
	return std::string("ok");
});

} // namespace
