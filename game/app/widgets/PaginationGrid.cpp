#include "game/app/widgets/PaginationGrid.h"

#include "engine/core/Log.h"
#include "engine/core/Numbers.h"

#include <algorithm>
#include <cmath>

BOUND_MEMBERS(PaginationGrid, scrollView, container, cellWidth, cellHeight, maxPerLine, cellPivot, rinitCellCountAcross)
BOUND_HANDLERS(PaginationGrid)

namespace {

int roundedUp(int count, int part) {
	return (count + part - 1) / part;
}

} // namespace

void PaginationGrid::onCreate() {
	if (!scrollView) scrollView = get<ScrollView>();
	if (!container) container = &Node::create("container", &scrollView->node()).add<Widget>();
}

float PaginationGrid::clipLength() const {
	return isVertical() ? scrollView->height() : scrollView->width();
}

float PaginationGrid::contentLength() const {
	return isVertical() ? container->height() : container->width();
}

float PaginationGrid::offset() const {
	return isVertical() ? -scrollView->clipOffset.y : scrollView->clipOffset.x;
}

void PaginationGrid::fitCells(std::function<void()> fitting) {
	fit = std::move(fitting);
	fit();
}

void PaginationGrid::spreadColumns(int spare) {
	fitCells([this, spare, least = cellWidth] {
		const float room = scrollView->width() + float(spare);
		maxPerLine = std::max(int(room / float(least)), 1);
		cellWidth = engine::roundNearest<int>(room / float(maxPerLine));
	});
}

// The window has changed its shape: the same items stay in sight.
void PaginationGrid::followView() {
	notePlace();
	formerShift = 0;
	if (fit) fit();
	refreshTable(allCellCount);
	stay();
}

void PaginationGrid::notePlace() {
	const float passed = std::max(offset(), 0.f); // it may be pulled beyond its start
	const int line = int(std::lround(passed / lineLength()));
	formerItem = placed ? line * maxPerLine : startItem;
	formerShift = placed ? passed - lineLength() * float(line) : startShift;
	placed = false;
}

void PaginationGrid::stay() {
	if (placed || !formerItem) return;
	startItem = std::clamp(*formerItem, 0, std::max(allCellCount - 1, 0));
	startShift = formerShift;
}

void PaginationGrid::refreshTable(int cellCount) {
	if (placed) notePlace();
	complete = false;
	filledView = scrollView->size();
	startItem = initPosition;
	startShift = 0;
	allCellCount = cellCount;
	if (cashScroll) stay();
	cells.clear();
	index = 0;
	if (scrollView->axis == ScrollView::Axis::Both) return engine::logError("scrollView config error");

	allLineCount = roundedUp(cellCount, maxPerLine);
	scrollLineCount = int(clipLength() / lineLength()) + 2;
	isOnePage = scrollLineCount >= allLineCount;
	if (isOnePage) scrollLineCount = allLineCount;
	start("refresh", doRefreshTable());
}

Routine PaginationGrid::doRefreshTable() {
	container->node().destroyChildren();
	co_await nextFrame();
	sizeContent();
	scrollView->resetPosition();
	const int startLine = isVertical() ? startItem / maxPerLine : roundedUp(startItem, maxPerLine);
	scrollToLine(startLine);
	index = firstLine();
	placed = true;
	co_await nextFrame();

	for (int line = index, last = index + scrollLineCount; line < last; ++line)
		for (int position = 0; position < maxPerLine; ++position) {
			const int item = position + line * maxPerLine;
			Node* cell = initCellHandler(std::min(item, allCellCount - 1));
			if (cell->parent() != &container->node()) cell->setParent(container->node());
			place(*cell, line, position);
			cells.push_back(cell);
			if (item >= allCellCount) cell->setActive(false);
			co_await nextFrame();
		}
	complete = true;
}

// The content covers every slot, even those without a live cell, so that the scroll view knows its ends.
void PaginationGrid::sizeContent() {
	const float across = float(maxPerLine * (isVertical() ? cellWidth : cellHeight));
	const float along = isOnePage ? std::max(std::trunc(clipLength()), float(scrollLineCount) * lineLength())
								  : float(allLineCount) * lineLength();
	const Vec2 size = isVertical() ? Vec2{across, along} : Vec2{along, across};
	container->setSize(size);
	// The container's place is that of the first cell.
	const Vec2 first{float(cellWidth) * cellPivot.x, float(cellHeight) * (1 - cellPivot.y)};
	container->pivot = {first.x / size.x, 1 - first.y / size.y};
	if (container->node().parent() != &scrollView->node()) return; // the tutorial has lifted it, and puts it back
	const engine::Rect clip = scrollView->bounds();
	container->node().setPosition(isVertical() ? Vec3(clip.centre().x - size.x / 2 + first.x, clip.top() - first.y)
											   : Vec3(clip.left + first.x, clip.centre().y + size.y / 2 - first.y));
}

void PaginationGrid::scrollToLine(int line) {
	const float end = contentLength() - clipLength();
	const float distance = std::min(std::max(lineLength() * float(line) + startShift, 0.f), end);
	const Vec2 offset = scrollView->clipOffset;
	scrollView->moveBy(isVertical() ? Vec2{0, offset.y + distance} : Vec2{offset.x - distance, 0});
}

int PaginationGrid::firstLine() const {
	return std::max(std::min(int(offset() / lineLength()), allLineCount - scrollLineCount), 0);
}

float PaginationGrid::queryCellMoveX(const Node& cell) const {
	const TouchArea* touch = rinitCellCountAcross ? cell.get<TouchArea>() : nullptr;
	return touch ? (float(cellWidth) - touch->area().width) / 2 : 0;
}

void PaginationGrid::place(Node& cell, int line, int position) {
	const int column = isVertical() ? position : line;
	const int row = isVertical() ? line : position;
	cell.setPosition({queryCellMoveX(cell) + float(column * cellWidth), -float(row * cellHeight), cell.position().z});
}

void PaginationGrid::refreshCells() {
	for (std::size_t i = 0; i < cells.size(); ++i)
		if (cells[i]) show(*cells[i], index * maxPerLine + int(i));
}

void PaginationGrid::show(Node& cell, int item) {
	cell.setActive(item < allCellCount);
	if (item < allCellCount) refreshCellHandler(item, cell);
}

void PaginationGrid::onLateUpdate() {
	if (initCellHandler && filledView != scrollView->size()) return followView();
	if (!complete || isOnePage) return;
	const int target = firstLine();
	for (; index < target; ++index)
		for (int position = 0; position < maxPerLine; ++position) moveCell(true, index + scrollLineCount, position);
	for (; index > target; --index)
		for (int position = maxPerLine - 1; position >= 0; --position) moveCell(false, index - 1, position);
}

// Moves the cell at the edge that has left the view to a slot of the line that comes in.
void PaginationGrid::moveCell(bool forward, int line, int position) {
	if (forward)
		std::rotate(cells.begin(), cells.begin() + 1, cells.end());
	else
		std::rotate(cells.begin(), cells.end() - 1, cells.end());
	Node& cell = forward ? *cells.back() : *cells.front();
	place(cell, line, position);
	show(cell, position + line * maxPerLine);
}
