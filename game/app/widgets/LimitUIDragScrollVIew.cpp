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
	touch->scrolls = false; // only what is passed on here does
	touch->press.add({this, &LimitUIDragScrollVIew::press});
	touch->release.add({this, &LimitUIDragScrollVIew::release});
	touch->drag.add({this, &LimitUIDragScrollVIew::drag});
	touch->dragEnd.add({this, &LimitUIDragScrollVIew::dragEnd});
	touch->wheel.add({this, &LimitUIDragScrollVIew::wheel});
}

void LimitUIDragScrollVIew::press() {
	if (scrollView && isRunning()) scrollView->press();
}

void LimitUIDragScrollVIew::release() {
	if (scrollView && !scrollView->isDragged()) scrollView->release({});
}

void LimitUIDragScrollVIew::drag(const engine::Pointer& pointer) {
	if (!scrollView || !isRunning() || std::abs(pointer.movement.x) <= limitDragDeltaX) return;
	if (!scrollView->isDragged()) scrollView->beginDrag(pointer);
	scrollView->drag(pointer);
}

void LimitUIDragScrollVIew::dragEnd(const engine::Pointer& pointer) {
	if (scrollView && scrollView->isDragged()) scrollView->release(pointer);
}

void LimitUIDragScrollVIew::wheel(float notches) {
	if (scrollView && isRunning() && std::abs(notches) > limitDragDeltaX) scrollView->turnWheel(notches);
}
