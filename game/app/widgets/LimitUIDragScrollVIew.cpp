#include "game/app/widgets/LimitUIDragScrollVIew.h"

#include <cmath>

void LimitUIDragScrollVIew::onEnable() {
	if (!scrollView || autoFind) {
		autoFind = true;
		scrollView = node().getAbove<ScrollView>();
	}
}

void LimitUIDragScrollVIew::onStart() {
	TouchArea* touch = get<TouchArea>();
	if (!touch) touch = &node().add<TouchArea>();
	touch->press.add({this, &LimitUIDragScrollVIew::press});
	touch->drag.add({this, &LimitUIDragScrollVIew::drag});
	touch->dragEnd.add({this, &LimitUIDragScrollVIew::release});
	touch->wheel.add({this, &LimitUIDragScrollVIew::wheel});
}

void LimitUIDragScrollVIew::press() {
	if (scrollView) scrollView->stopSpring();
}

void LimitUIDragScrollVIew::release() {
	if (scrollView) scrollView->restrict(false);
}

void LimitUIDragScrollVIew::drag(const engine::Pointer& pointer) {
	if (std::abs(pointer.movement.x) > limitDragDeltaX) move(pointer.movement);
}

void LimitUIDragScrollVIew::wheel(float notches) {
	if (std::abs(notches) > limitDragDeltaX) move({notches * 60, notches * 60});
}

void LimitUIDragScrollVIew::move(Vec2 distance) {
	if (!scrollView || !isRunning()) return;
	if (scrollView->axis == ScrollView::Axis::Horizontal) distance.y = 0;
	if (scrollView->axis == ScrollView::Axis::Vertical) distance.x = 0;
	scrollView->moveBy(distance);
}
