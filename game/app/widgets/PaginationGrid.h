#pragma once

#include "game/app/Toolkit.h"

#include <functional>
#include <memory>
#include <optional>
#include <string>
#include <vector>

// A long list in a scroll view. It keeps only the cells that are in sight and two lines more: a cell that has left one
// edge comes in at the other and is filled for its new item.
//
//	<scroll id="grid" class="PaginationGrid" size="860 480" cellWidth="860" cellHeight="96"/>
//
//	grid->fill<MailCell>("Prefabs/mailCell", mails, &MailCell::show);
//
// Items that change while they are listed, such as by a tick, stay with the screen: it passes a std::ref to them, and
// calls refreshCells() after a change.
//
//	grid->fill<SellCell>("Prefabs/sellCell", std::ref(footballers), &SellCell::show,
//		[this](SellCell& cell) { cell.chosen.add({this, &SellView::tick}); });
class PaginationGrid : public Component {
public:
	int cellWidth = 100;
	int cellHeight = 100;
	int maxPerLine = 1;
	Vec2 cellPivot{0.5f, 0.5f};        // the point of a cell that its position refers to; 0 1 is the upper left corner
	bool rinitCellCountAcross = false; // centres each cell in its slot by the width of its touch area

	int initPosition = 0;    // the item that a refresh scrolls to
	bool cashScroll = false; // a refresh leaves the list where it stood

	// Puts as many columns side by side as the view has room for, and widens them to fill it. `spare` is the part of a
	// cell's width that may lie outside: the gap after the last one.
	void spreadColumns(int spare = 20);
	// Calls `fit` to size the cells, now and whenever the view's size changes. The list is refilled then.
	void fitCells(std::function<void()> fit);
	// Rebuilds the list, one cell a frame. Each cell is an instance of the layout. `made` is called once for a new
	// cell, to connect its handlers. `show` is called whenever a cell gets an item: it takes the item and, optionally,
	// its place in the list. Cells keep what they need of their item, usually an id, but no pointer to it.
	template <class Cell, class Items, class Show>
	void fill(const std::string& layout, Items items, Show show, std::function<void(Cell&)> made = {});
	void refreshCells(); // shows the items in sight as they are now
	void stay();         // right after a refresh: the list stays where it was

	// What `fill` is built on.
	std::function<Node*(int index)> initCellHandler;               // makes a cell for an item
	std::function<void(int index, Node& cell)> refreshCellHandler; // fills a cell for another item
	void refreshTable(int cellCount);

	bool initComplete() const { return complete; }
	const std::vector<Ref<Node>>& scrollCells() const { return cells; } // the live ones, first line first
	template <class Cell>
	std::vector<Cell*> cellsInSight() const; // those of them that show an item
	float queryCellMoveX(const Node& cell) const;

protected:
	void onCreate() override;
	void onLateUpdate() override;

private:
	BOUND(PaginationGrid)

	bool isVertical() const { return scrollView->axis == ScrollView::Axis::Vertical; }
	float offset() const; // how far the list is scrolled, in its own direction
	float clipLength() const;
	float lineLength() const { return float(isVertical() ? cellHeight : cellWidth); }
	float contentLength() const;
	template <class Items>
	static const Items& listed(const Items& items) {
		return items;
	}
	template <class Items>
	static Items& listed(const std::reference_wrapper<Items>& items) {
		return items;
	}
	Routine doRefreshTable();
	void followView();
	void notePlace();
	void sizeContent();
	void scrollToLine(int line);
	int firstLine() const; // the first one that has to be live at the current scroll position
	void place(Node& cell, int line, int position);
	void moveCell(bool forward, int line, int position);
	void show(Node& cell, int item);

	Ref<ScrollView> scrollView; // by default the one on its own node
	Ref<Widget> container;      // holds the cells and is as large as the whole list; made if the layout has none
	std::vector<Ref<Node>> cells;
	std::function<void()> fit;
	Vec2 filledView;               // the view's size at the last refresh
	int startItem = 0;             // that the refresh under way scrolls to
	float startShift = 0;          // how far its line is to stand beyond the edge
	std::optional<int> formerItem; // the first one in sight before the refresh
	float formerShift = 0;         // how far its line stood beyond the edge
	int allCellCount = 0;
	int allLineCount = 0;
	int scrollLineCount = 0; // lines of live cells
	int index = 0;           // the first live line
	bool isOnePage = true;   // all lines are live
	bool placed = false;     // the refresh has scrolled to its start
	bool complete = false;
};

template <class Cell>
std::vector<Cell*> PaginationGrid::cellsInSight() const {
	std::vector<Cell*> found;
	for (const Ref<Node>& cell : cells)
		if (cell && cell->isActive()) found.push_back(cell->get<Cell>());
	return found;
}

template <class Cell, class Items, class Show>
void PaginationGrid::fill(const std::string& layout, Items items, Show show, std::function<void(Cell&)> made) {
	const auto shared = std::make_shared<const Items>(std::move(items));
	const auto refresh = [shared, show](int place, Node& node) {
		auto& all = listed(*shared);
		if (std::size_t(place) >= all.size()) return; // the screen is about to refill the list
		Cell& cell = *node.get<Cell>();
		auto& item = all[std::size_t(place)];
		if constexpr (std::is_invocable_v<Show, Cell&, decltype(item), int>)
			std::invoke(show, cell, item, place);
		else
			std::invoke(show, cell, item);
	};
	initCellHandler = [this, layout, refresh, made](int place) {
		Node& node = Layout::create(layout, &container->node());
		if (made) made(*node.get<Cell>());
		refresh(place, node);
		return &node;
	};
	refreshCellHandler = refresh;
	refreshTable(int(listed(*shared).size()));
}
