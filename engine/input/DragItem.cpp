#include "engine/input/DragItem.h"

#include "engine/widgets/Motion.h"
#include "engine/widgets/Scroll.h"

#include <cmath>
#include <utility>

namespace engine {

DragItem::DragItem() = default;
DragItem::~DragItem() = default;

void DragItem::onStart() {
	TouchArea* touch = get<TouchArea>();
	if (!touch) touch = &node().add<TouchArea>();
	touch->dragStart.add({this, &DragItem::dragStarted});
	touch->drag.add({this, &DragItem::dragMoved});
	touch->dragEnd.add({this, &DragItem::dragEnded});
}

// Items lie on a list's grid, and that in its scroll view. A list that is entirely visible has nothing to scroll.
bool DragItem::isInLongList() const {
	const Node* grid = node().parent();
	const ScrollView* list = grid ? grid->get<ScrollView>() : nullptr;
	if (grid && !list && grid->parent()) list = grid->parent()->get<ScrollView>();
	return list && list->isLonger();
}

bool DragItem::begin(Vec2 total) {
	if (!canDrag || (last && last->dragging)) return false;
	const float out = pull == Pull::Left ? -total.x
		: pull == Pull::Right            ? total.x
		: pull == Pull::Sideways         ? std::abs(total.x)
		: pull == Pull::Up               ? total.y
										 : -total.y;
	const bool across = pull == Pull::Left || pull == Pull::Right || pull == Pull::Sideways;
	const float aside = std::abs(across ? total.y : total.x);
	if (isInLongList() && pull != Pull::Any && (out < 0 || out < aside)) return false;

	last = this;
	dragging = true;
	sent = false;
	const Spring* arriving = get<Spring>();
	parent = node().parent();
	position = arriving ? arriving->target : node().position();
	Spring::stop(node());
	picked(node());
	if (ScrollDrag* scroll = get<ScrollDrag>()) scroll->setEnabled(false);
	if (const TouchArea* touch = get<TouchArea>()) Touch::current().stopScrolling(*touch);
	if (layer) node().setParent(*layer, Node::Keep::Screen);
	return true;
}

void DragItem::dragMoved(const Pointer& pointer) {
	if (!dragging) return;
	node().setWorldPosition(node().worldPosition() + pointer.movement);
	moved(node());
}

void DragItem::dragEnded() {
	if (!dragging) return;
	dropped(node());
	dragging = false;
	if (!sent && !isDestroyed()) goHome();
}

void DragItem::onDisable() {
	brokenOff = brokenOff || dragging;
	dragging = false;
}

void DragItem::onUpdate() {
	if (std::exchange(brokenOff, false)) goHome();
}

void DragItem::goHome() {
	if (parent)
		goTo(*parent, position);
	else
		destroy();
}

void DragItem::goTo(Node& target, const Vec3& place, float strength) {
	sent = true;
	if (node().parent() != &target) node().setParent(target, Node::Keep::Screen);
	Spring::begin(node(), place, strength, {this, &DragItem::arrived});
}

void DragItem::arrived() {
	if (ScrollDrag* scroll = get<ScrollDrag>()) scroll->setEnabled(true);
	settled(node());
}

bool DragItem::covers(const Node& target) const {
	return covers(Vec2(target.worldPosition()));
}

bool DragItem::covers(Vec2 place) const {
	const Widget* widget = get<Widget>();
	if (!widget) return false;
	const Node* around = node().parent();
	return Rect::around(around->toLocal(place), widget->size()).contains(node().position());
}

} // namespace engine
