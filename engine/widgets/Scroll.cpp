#include "engine/widgets/Scroll.h"

#include "engine/core/Log.h"
#include "engine/core/Stage.h"

#include <algorithm>
#include <cmath>
#include <limits>
#include <utility>

namespace engine {

namespace {

constexpr float notch = 90;          // units that one notch of the wheel moves
constexpr float slowing = 0.92f;     // what remains of the speed in each frame after the release
constexpr float returnStrength = 13; // of the spring that leads back from beyond an end
constexpr float immediate = 1000;    // the strength of one that arrives within the frame

// How far content has to move so that it fills the window, or is at its start if it is smaller.
float correctionOf(float start, float end, float windowStart, float windowEnd) {
	const float direction = windowEnd > windowStart ? 1.f : -1.f;
	const float length = (end - start) * direction, window = (windowEnd - windowStart) * direction;
	if (length <= window || (start - windowStart) * direction > 0) return windowStart - start;
	return (end - windowEnd) * direction < 0 ? windowEnd - end : 0;
}

// Widens the area from `low` to `high` by the cells below the node. What sticks out of a cell doesn't count.
void addCells(const Node& parent, const Transform& place, Vec2& low, Vec2& high) {
	for (const Node* child : parent.children()) {
		if (!child->isActive()) continue;
		const Transform own = place * Transform::of(child->position(), child->rotation(), child->scale());
		const Widget* cell = child->get<Widget>();
		if (!cell || cell->size() == Vec2{}) {
			addCells(*child, own, low, high);
			continue;
		}
		const Rect room = boundsOf(own, cell->bounds());
		low = {std::min(low.x, room.left), std::min(low.y, room.bottom)};
		high = {std::max(high.x, room.right()), std::max(high.y, room.top())};
	}
}

} // namespace

void ScrollView::onStart() {
	content = contentBounds(node());
	for (const Ref<Slider>& bar : {horizontalBar, verticalBar})
		if (bar)
			bar->change.add(Action(this, "bar " + bar->name(), [this, bar](Node&) {
				if (bar->isDragged()) followBar(*bar);
			}));
	showBars();
}

Vec2 ScrollView::along(Vec2 way) const {
	if (axis == Axis::Horizontal) way.y = 0;
	if (axis == Axis::Vertical) way.x = 0;
	return way;
}

Vec2 ScrollView::correction(Vec2 shift) const {
	const Rect window = clipArea();
	return along({correctionOf(content.left + shift.x, content.right() + shift.x, window.left, window.right()),
		correctionOf(content.top() + shift.y, content.bottom + shift.y, window.top(), window.bottom)});
}

void ScrollView::moveBy(Vec2 distance) {
	node().setPosition(node().position() + distance);
	clipOffset -= distance;
	showBars();
	moved();
}

bool ScrollView::isLonger() const {
	Vec2 low = clipArea().centre(), high = low;
	addCells(node(), {}, low, high);
	const Vec2 more = along(high - low - size());
	return std::max(more.x, more.y) > 1;
}

void ScrollView::resetPosition() {
	stopSpring();
	speed = {};
	content = contentBounds(node());
	const Rect window = clipArea();
	moveBy(along({window.left - content.left, window.top() - content.top()}));
}

void ScrollView::restrict(bool atOnce) {
	content = contentBounds(node());
	const Vec2 back = correction();
	if (back.length() < 0.01f) return;
	if (atOnce)
		moveBy(back);
	else
		springTo(node().position() + back, returnStrength);
}

void ScrollView::springTo(const Vec3& position, float strength, Action end) {
	stopSpring();
	speed = {};
	springing = true;
	springTarget = position;
	springStrength = strength;
	springDistance = (position - node().position()).length();
	springEnd = std::move(end);
}

void ScrollView::stopSpring() {
	springing = false;
	springEnd = {};
	wheeled = {};
}

void ScrollView::setDragging(bool allowed) {
	dragging = allowed;
	if (allowed) return;
	scrolling = false;
	speed = {};
}

void ScrollView::press() {
	held = true;
	speed = dragged = {};
	content = contentBounds(node());
	if (!springing) return;
	if (springEnd) ended.add(springEnd);
	stopSpring();
}

void ScrollView::beginDrag(const Pointer& pointer) {
	if (!dragging || !held) return;
	scrolling = true;
	dragStart(pointer.total);
}

void ScrollView::drag(const Pointer& pointer) {
	if (!scrolling) return;
	const Node* parent = node().parent();
	Vec2 way = along(parent ? parent->world().inverse().direction(pointer.movement) : Vec3(pointer.movement));
	// Beyond its ends the content follows half as fast, or not at all.
	const Vec2 back = correction(way);
	if (springsBack) {
		if (back.x * way.x < 0) way.x /= 2;
		if (back.y * way.y < 0) way.y /= 2;
	} else
		way += back;
	dragged += way;
	moveBy(way);
}

void ScrollView::release(const Pointer& pointer, bool glides) {
	held = false;
	if (!glides) speed = {};
	if (std::exchange(scrolling, false)) {
		if (correction() != Vec2{}) restrict(false);
		dragEnd(pointer.total);
	}
	touched(); // pages settle, and may leave a margin at the ends
	if (!springing && correction().length() > 0.01f) restrict(false);
}

void ScrollView::turnWheel(float notches) {
	if (!dragging || held) return;
	content = contentBounds(node());
	const Vec2 shift = springing ? Vec2(springTarget - node().position()) : Vec2{};
	Vec2 way = axis == Axis::Horizontal ? Vec2{notches * notch, 0} : Vec2{0, -notches * notch};
	if (wheeled == Vec2{}) dragStart({});
	const Vec2 total = wheeled + way;
	// It stops at the ends. Beyond them, where the first page may rest, it only leads back.
	const Vec2 back = correction(shift + way);
	if (back.x * way.x + back.y * way.y < 0) way = back.length() < way.length() ? way + back : Vec2{};
	springTo(node().position() + shift + way, returnStrength, Action(this, "wheel", [this, total](Node&) {
		dragEnd(total);
		if (!held && !springing) restrict(false);
	}));
	wheeled = total;
}

void ScrollView::onAnimate() {
	if (!ended.empty()) std::exchange(ended, {})(node());
	if (held) {
		speed = lerp(speed, std::exchange(dragged, {}), 0.6f);
	} else if (springing) {
		stepSpring();
	} else if (speed != Vec2{}) {
		stepInertia();
	}
}

void ScrollView::stepSpring() {
	const Vec3 rest = (springTarget - node().position()) * std::exp(-springStrength * Stage::frameTime);
	const bool arrived = rest.length() <= std::max(springDistance / 1000, 0.05f);
	moveBy((arrived ? springTarget : springTarget - rest) - node().position());
	if (!arrived) return;
	const Action end = springEnd;
	stopSpring();
	end(node());
}

void ScrollView::stepInertia() {
	speed = speed * slowing;
	if (speed.length() < 0.5f) speed = {};
	moveBy(speed);
	if (correction() == Vec2{}) return;
	speed = {};
	restrict(!springsBack);
}

void ScrollView::showBars() {
	const Rect window = clipArea();
	const auto show = [](const Ref<Slider>& bar, float passed, float room) {
		if (bar && !bar->isDragged()) bar->setValue(room > 0 ? passed / room : 0);
	};
	show(horizontalBar, window.left - content.left, content.width - window.width);
	show(verticalBar, content.top() - window.top(), content.height - window.height);
}

void ScrollView::followBar(const Slider& bar) {
	stopSpring();
	content = contentBounds(node());
	const Rect window = clipArea();
	const float part = bar.value();
	if (horizontalBar == &bar)
		moveBy({window.left - content.left - part * std::max(0.f, content.width - window.width), 0});
	else
		moveBy({0, window.top() - content.top() + part * std::max(0.f, content.height - window.height)});
}

void ScrollDrag::onDisable() {
	if (const TouchArea* area = get<TouchArea>()) Touch::current().stopScrolling(*area);
}

void PageSettler::onStart() {
	view = node().getAbove<ScrollView>();
	if (!view) return logWarning(node().path() + " settles its pages only inside a scroll view.");
	view->dragStart.add({this, &PageSettler::grabbed});
	view->dragEnd.add({this, &PageSettler::dragged});
	view->touched.add({this, &PageSettler::touched});
}

Vec2 PageSettler::wayTo(const Node& child) const {
	const Widget* widget = child.get<Widget>();
	const Vec2 middle = widget ? widget->bounds().centre() : Vec2{};
	const Vec2 way = view->clipArea().centre() - Vec2(view->node().toLocal(child.toWorld(middle)));
	return {
		view->axis == ScrollView::Axis::Vertical ? 0 : way.x, view->axis == ScrollView::Axis::Horizontal ? 0 : way.y};
}

void PageSettler::settleOn(Node& child, bool atOnce) {
	if (!view) return;
	view->springTo(
		view->node().position() + wayTo(child), atOnce ? immediate : strength, {this, &PageSettler::reached});
	if (page == &child) return;
	page = &child;
	changing(node());
}

Node* PageSettler::nearest() const {
	Node* nearest = nullptr;
	float least = std::numeric_limits<float>::max();
	for (Node* child : node().children()) {
		const float way = child->isActive() ? wayTo(*child).length() : least;
		if (way < least) {
			least = way;
			nearest = child;
		}
	}
	return nearest;
}

void PageSettler::settle() {
	if (!view) return;
	if (Node* child = nearest()) settleOn(*child);
}

// Buttons may have moved the view since it last settled.
void PageSettler::grabbed(Vec2 /*total*/) {
	origin = nearest();
}

void PageSettler::dragged(Vec2 total) {
	const float way = view->axis == ScrollView::Axis::Vertical ? total.y : -total.x;
	settle();
	// A flick too short to bring another page nearer still goes on to the next one.
	if (flick <= 0 || std::abs(way) <= flick || !page || page != origin) return;
	std::vector<Node*> pages = node().children();
	std::erase_if(pages, [](const Node* child) { return !child->isActive(); });
	const auto next = std::ranges::find(pages, page.get()) - pages.begin() + (way > 0 ? 1 : -1);
	if (next >= 0 && next < std::ssize(pages)) settleOn(*pages[std::size_t(next)]);
}

// A touch that only stopped the view sends it on its way again.
void PageSettler::touched() {
	if (!view->isSpringing()) settle();
}

void PageSettler::reached() {
	settled(node());
}

} // namespace engine
