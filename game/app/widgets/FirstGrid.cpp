#include "game/app/widgets/FirstGrid.h"

#include "engine/core/Log.h"

#include <algorithm>

bool FirstGrid::findScrollView() {
	if (mScrollView) return true;
	mScrollView = node().getAbove<ScrollView>();
	if (!mScrollView) {
		engine::logWarning("FirstGrid requires ScrollView on a parent object in order to work");
		setEnabled(false);
		return false;
	}
	initPosition = mScrollView->node().position();
	mScrollView->dragEnd.add({this, &FirstGrid::dragEnded});
	for (Slider* bar : {mScrollView->horizontalBar.get(), mScrollView->verticalBar.get()})
		if (bar) bar->dragEnd.add({this, &FirstGrid::dragEnded});
	return true;
}

void FirstGrid::dragEnded() {
	if (isRunning()) Recenter();
}

void FirstGrid::Recenter() {
	const Grid* grid = get<Grid>();
	if (!findScrollView() || !grid) return;
	const int perLine = std::max(grid->perLine, 1);
	const int lines = (int(node().childCount()) + perLine - 1) / perLine;
	const bool fits = mScrollView->axis == ScrollView::Axis::Vertical
		? mScrollView->height() > grid->cellHeight * float(lines)
		: mScrollView->width() > grid->cellWidth * float(lines);
	if (fits && mScrollView->axis != ScrollView::Axis::Both) scrollToTop();
}

void FirstGrid::scrollToTop() {
	// The end of the spring calls this again, so a panel that is already there is left alone.
	if (mScrollView && mScrollView->node().position() != initPosition)
		mScrollView->springTo(initPosition, springStrength, {this, &FirstGrid::dragEnded});
}
