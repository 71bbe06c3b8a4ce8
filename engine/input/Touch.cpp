#include "engine/input/Touch.h"

#include "engine/core/Clock.h"
#include "engine/core/Stage.h"
#include "engine/graphics/Scene.h"
#include "engine/graphics/Screen.h"
#include "engine/input/DragItem.h"
#include "engine/widgets/Scroll.h"

#include <algorithm>
#include <cmath>
#include <utility>

namespace engine {

namespace {

constexpr float doubleTapReach = 60;
constexpr double doubleTapTime = 0.3;
constexpr double firstLookPause = 0.62; // who presses the same spot again sooner is tapping on, and hasn't looked yet
constexpr double firstLookTime = 4;     // after which every press counts
constexpr double hurryTime = 1;

const Stage::Part touch([](Stage& stage) {
	Touch::current() = {};
	stage.on(Stage::Step::Input, [] { Touch::current().step(); });
});

// A pointer that moves further drags what can be dragged. In a small window the hand is no steadier.
float clickReach() {
	constexpr float units = 18, pixels = 12;
	return Screen::exists() ? std::max(units, pixels * Screen::current().unitsPerPixel()) : units;
}

bool holds(const TouchArea& area, Vec2 place) {
	const Rect own = area.area();
	return onScreen(area.node(), own).contains(place) && own.contains(area.node().toLocal(place));
}

bool holds(const std::vector<Ref<TouchArea>>& areas, const TouchArea& area) {
	return std::ranges::any_of(areas, [&](const Ref<TouchArea>& held) { return held == &area; });
}

bool canBeDragged(const TouchArea& area) {
	const auto* item = area.get<DragItem>();
	return (!item || item->canDrag) && !(area.dragStart.empty() && area.drag.empty() && area.dragEnd.empty());
}

// The others only keep touches from what is below them.
bool hasHandlers(const TouchArea& area) {
	return !area.press.empty() || !area.release.empty() || !area.click.empty() || canBeDragged(area);
}

void moveTo(Pointer& pointer, Vec2 place) {
	pointer.movement += place - pointer.place;
	pointer.place = place;
}

// The scroll views that a drag on the area may move.
std::vector<Ref<ScrollView>> scrollViewsOf(const TouchArea& area) {
	std::vector<Ref<ScrollView>> views;
	if (const auto given = area.node().getAll<ScrollDrag>(); !given.empty()) {
		for (const ScrollDrag* drag : given)
			if (drag->isRunning() && drag->view()) views.push_back(drag->view());
		return views;
	}
	if (!area.scrolls) return views;
	for (const Node* node = &area.node(); node; node = node->parent())
		if (ScrollView* view = node->get<ScrollView>(); view && view->isRunning()) views.push_back(view);
	return views;
}

bool scrollsThatWay(const ScrollView& view, Vec2 way) {
	const bool across = std::abs(way.x) > std::abs(way.y);
	return view.axis == ScrollView::Axis::Both || (view.axis == ScrollView::Axis::Horizontal) == across;
}

} // namespace

TouchArea::TouchArea() = default;
TouchArea::~TouchArea() = default;

Rect TouchArea::area() const {
	if (areaSize) return Rect::around(centre, *areaSize);
	const Widget* widget = get<Widget>();
	const auto* panel = dynamic_cast<const Panel*>(widget);
	Rect own = panel ? panel->clipArea() : widget ? widget->bounds() : Rect{};
	if (own.width <= 0 || own.height <= 0) own = contentBounds(node());
	return {own.left + centre.x, own.bottom + centre.y, own.width, own.height};
}

Touch& Touch::current() {
	static Touch touch;
	return touch;
}

void Touch::down(int id, Vec2 place) {
	events.push_back({Event::Kind::Down, id, place});
}
void Touch::move(int id, Vec2 place) {
	events.push_back({Event::Kind::Move, id, place});
}
void Touch::up(int id, Vec2 place) {
	events.push_back({Event::Kind::Up, id, place});
}
void Touch::wheel(Vec2 place, float notches) {
	events.push_back({Event::Kind::Wheel, 0, place, notches});
}

void Touch::step() {
	for (Press& press : presses) press.pointer.movement = {};
	wentDown.clear();
	if (!enabled) letGo(Stage::current().root());
	const int shown = screenCount;
	for (const Event& event : std::exchange(events, {})) {
		const auto held = std::ranges::find(presses, event.id, [](const Press& press) { return press.pointer.id; });
		switch (event.kind) {
		case Event::Kind::Down:
			if (held == presses.end() && screenCount == shown) press(event.id, event.place);
			break;
		case Event::Kind::Move:
			if (held == presses.end())
				hover(event.place);
			else
				moveTo(held->pointer, event.place);
			break;
		case Event::Kind::Up:
			end(event.id, event.place);
			break;
		case Event::Kind::Wheel:
			turnWheel(event.place, event.notches);
		}
	}
	for (Press& press : presses) follow(press);
}

std::vector<TouchArea*> Touch::allAt(Vec2 place, const Node* except) const {
	std::vector<std::pair<Rank, TouchArea*>> found;
	// Only on the screen: a window may show more than that, where things wait out of sight.
	const Rect view = Screen::exists() ? Screen::current().visible() : Rect::around({}, {1e6f, 1e6f});
	eachShown(view, [&](const Shown& shown) {
		if (!shown.clip.contains(place)) return;
		TouchArea* const area = shown.node.get<TouchArea>();
		if (area && area->isRunning() && !(except && shown.node.isBelow(*except)) && holds(*area, place))
			found.emplace_back(shown.rank, area);
	});
	std::ranges::sort(found, std::greater(), &std::pair<Rank, TouchArea*>::first);
	std::vector<TouchArea*> areas;
	for (const auto& [rank, area] : found) {
		areas.push_back(area);
		if (!area->passesOn) break;
	}
	return areas;
}

TouchArea* Touch::at(Vec2 place, const Node* except) const {
	const auto areas = allAt(place, except);
	return areas.empty() ? nullptr : areas.front();
}

void Touch::setHeld(TouchArea& area, bool held) {
	if (area.held == held) return;
	area.held = area.over = held;
	area.onTouchChange();
	if (held)
		area.press(area.node());
	else
		area.release(area.node());
}

void Touch::press(int id, Vec2 place) {
	if (!enabled) return;
	const bool isIgnored = isTooEarly(place);
	lastPressTime = Clock::gameTime(); // whoever is ignored and taps on hasn't paused
	if (isIgnored) return;
	Press made{{id, place}, place};
	made.screens = screenCount;
	const auto areas = allAt(place, nullptr);
	wentDown.push_back(areas.empty() ? nullptr : areas.front());
	if (!areas.empty() && areas.front()->seenFirst) firstLookEnd = 0; // it has been seen
	if (!areas.empty() && hasHandlers(*areas.front())) lastPress = place;
	for (TouchArea* area : areas) {
		if (area->takesTouches() && !area->held) made.areas.push_back(area);
		for (const Ref<ScrollView>& view : scrollViewsOf(*area))
			if (std::ranges::find(made.views, view) == made.views.end()) made.views.push_back(view);
	}
	presses.push_back(made);
	for (const Ref<ScrollView>& view : made.views)
		if (view) view->press();
	for (const Ref<TouchArea>& area : made.areas)
		if (area) setHeld(*area, true);
}

void Touch::beginDrag(Press& press) {
	press.pointer.dragging = true;
	for (const auto areas = press.areas; const Ref<TouchArea>& area : areas)
		if (area) area->dragStart(press.pointer);
	// The nearest view that moves in the pointer's direction takes the drag, unless a handler has kept it.
	if (press.views.empty()) return;
	const auto suits = std::ranges::find_if(
		press.views, [&](const Ref<ScrollView>& view) { return view && scrollsThatWay(*view, press.pointer.total); });
	press.scrolling = suits == press.views.end() ? press.views.front() : *suits;
	if (!press.scrolling) return;
	press.scrolling->beginDrag(press.pointer);
	if (!press.scrolling->isDragged()) return;
	for (const auto areas = press.areas; const Ref<TouchArea>& area : areas)
		if (area) setHeld(*area, false);
}

// Where nothing can be dragged or scrolled, or taps are quick, an unsteady hand still clicks, as long as it stays on what
// it has pressed.
bool Touch::isSlip(const Press& press) {
	return press.pointer.total.length() <= longestSlip &&
		std::ranges::all_of(press.areas,
			[&](const Ref<TouchArea>& area) {
				return !area || ((area->everyTap || !canBeDragged(*area)) && holds(*area, press.pointer.place));
			}) &&
		std::ranges::none_of(press.views, [&](const Ref<ScrollView>& view) {
			return view && scrollsThatWay(*view, press.pointer.total) && view->isLonger();
		});
}

void Touch::follow(Press& press) {
	if (press.pointer.movement == Vec2{}) return;
	press.pointer.total = press.pointer.place - press.start;
	if (!press.pointer.dragging) {
		if (press.pointer.total.length() <= clickReach() || isSlip(press)) return;
		beginDrag(press);
	}
	for (const auto areas = press.areas; const Ref<TouchArea>& area : areas) {
		if (!area) continue;
		if (const bool over = holds(*area, press.pointer.place); over != area->over) {
			area->over = over;
			if (area->held) area->onTouchChange();
		}
		area->drag(press.pointer);
	}
	if (press.scrolling) press.scrolling->drag(press.pointer);
}

void Touch::end(int id, Vec2 place) {
	const auto held = std::ranges::find(presses, id, [](const Press& press) { return press.pointer.id; });
	if (held == presses.end()) return;
	moveTo(held->pointer, place);
	follow(*held);
	Press ended = std::move(*held);
	presses.erase(held);
	release(ended);
	if (ended.pointer.dragging)
		endDrag(ended);
	else if (ended.screens == screenCount)
		click(ended);
}

void Touch::click(const Press& press) {
	for (const Ref<TouchArea>& area : press.areas) {
		if (!area || !area->isRunning() || !area->takesTouches()) continue;
		area->onClick();
		area->click(area->node());
	}
}

// What was dragged is dropped on the topmost area below it, after its own handlers have decided where it goes.
void Touch::endDrag(const Press& press) {
	Ref<Node> dragged;
	for (const Ref<TouchArea>& area : press.areas)
		if (area && canBeDragged(*area)) dragged = &area->node();
	const Ref<TouchArea> target = dragged ? at(press.pointer.place, dragged.get()) : nullptr;
	for (const Ref<TouchArea>& area : press.areas)
		if (area) area->dragEnd(press.pointer);
	if (dragged && target && target->takesTouches()) target->drop(*dragged);
}

void Touch::release(const Press& press) {
	for (const Ref<TouchArea>& area : press.areas)
		if (area) setHeld(*area, false);
	for (const Ref<ScrollView>& view : press.views)
		if (view) view->release(press.pointer);
}

void Touch::letGo(const Node& node) {
	for (Press& press : presses) {
		const bool held = std::ranges::any_of(press.areas,
							  [&](const Ref<TouchArea>& area) { return area && area->node().isBelow(node); }) ||
			std::ranges::any_of(
				press.views, [&](const Ref<ScrollView>& view) { return view && view->node().isBelow(node); });
		if (!held) continue;
		Press left = press;
		press.areas.clear();
		press.views.clear();
		press.scrolling = nullptr;
		release(left);
	}
}

void Touch::stopScrolling(const TouchArea& area) {
	for (Press& press : presses) {
		if (!holds(press.areas, area)) continue;
		press.scrolling = nullptr;
		for (const auto views = std::exchange(press.views, {}); const Ref<ScrollView>& view : views)
			if (view) view->release(press.pointer, false);
	}
}

void Touch::expectDoubleTap() {
	doubleTapEnd = Clock::gameTime() + doubleTapTime;
}

void Touch::expectFirstLook() {
	expectDoubleTap();
	firstLookEnd = Clock::gameTime() + firstLookTime;
}

void Touch::expectScreen() {
	++screenCount;
	expectFirstLook();
}

void Touch::expectHurry() {
	hurryEnd = Clock::gameTime() + hurryTime;
}

void Touch::forgetPresses() {
	std::erase_if(events, [](const Event& event) { return event.kind == Event::Kind::Down; });
}

bool Touch::isTooEarly(Vec2 place) const {
	const double now = Clock::gameTime();
	const float distance = (place - lastPress).length();
	const bool isDouble = distance <= doubleTapReach && now < doubleTapEnd;
	const bool isTappingOn = distance <= clickReach() && now < std::min(firstLookEnd, lastPressTime + firstLookPause);
	const TouchArea* area = at(place);
	if (isDouble && !(area && area->everyTap)) return true;
	return (isTappingOn || now < hurryEnd) && area && area->seenFirst;
}

const Pointer* Touch::pointer(const TouchArea& area) const {
	for (const Press& press : presses)
		if (holds(press.areas, area)) return &press.pointer;
	return nullptr;
}

bool Touch::pressedOutside(const Node& node) const {
	return std::ranges::any_of(
		wentDown, [&](const Ref<TouchArea>& area) { return !area || !area->node().isBelow(node); });
}

void Touch::hover(Vec2 place) {
	const Ref<TouchArea> now = enabled ? at(place) : nullptr;
	if (now == hovered) return;
	const Ref<TouchArea> before = std::exchange(hovered, now);
	if (before) {
		before->hovered = false;
		before->onTouchChange();
	}
	if (now) {
		now->hovered = true;
		now->onTouchChange();
	}
}

void Touch::turnWheel(Vec2 place, float notches) {
	const Ref<TouchArea> area = enabled ? at(place) : nullptr;
	if (!area) return;
	area->wheel(notches);
	const auto views = area ? scrollViewsOf(*area) : std::vector<Ref<ScrollView>>{};
	if (!views.empty() && views.front()) views.front()->turnWheel(notches);
}

} // namespace engine
