#include "game/app/widgets/PaginationGrid.h"

#include "engine/core/Stage.h"

#include <gtest/gtest.h>

namespace {

// A list of 300 x 200 with cells of 100 x 50, and what it asked for.
class PaginationGridTest : public testing::Test {
protected:
	PaginationGridTest() : view(Node::create("list").add<ScrollView>()) {
		view.setSize({300, 200});
		list = &view.node().add<PaginationGrid>();
		list->cellWidth = 100;
		list->cellHeight = 50;
		list->initCellHandler = [this](int item) {
			Node& cell = Node::create("cell");
			items[&cell] = item;
			return &cell;
		};
		list->refreshCellHandler = [this](int item, Node& cell) { items[&cell] = item; };
	}
	void show(int count, int perLine) {
		list->maxPerLine = perLine;
		list->refreshTable(count);
		frames(60);
	}
	void frames(int count) {
		for (int i = 0; i < count; ++i) stage.frame();
	}
	std::vector<int> shownItems() {
		std::vector<int> all;
		for (const auto& cell : list->scrollCells())
			if (cell->isActive()) all.push_back(items[cell.get()]);
		return all;
	}

	engine::Stage stage;
	ScrollView& view;
	PaginationGrid* list;
	std::map<Node*, int> items;
};

TEST_F(PaginationGridTest, HidesTheEmptyPlacesOfTheLastLine) {
	show(7, 3);
	EXPECT_EQ(list->scrollCells().size(), 9u);
	EXPECT_EQ(shownItems(), (std::vector<int>{0, 1, 2, 3, 4, 5, 6}));
	show(0, 3);
	EXPECT_TRUE(list->initComplete());
	EXPECT_TRUE(list->scrollCells().empty());
}

TEST_F(PaginationGridTest, MovesItsCellsAlongInBothDirections) {
	show(1000, 1);
	EXPECT_EQ(shownItems(), (std::vector<int>{0, 1, 2, 3, 4, 5}));
	view.moveBy({0, 510});
	frames(1);
	EXPECT_EQ(shownItems(), (std::vector<int>{10, 11, 12, 13, 14, 15}));
	EXPECT_EQ(list->scrollCells().front()->position().y, -500);
	view.moveBy({0, -400});
	frames(1);
	EXPECT_EQ(shownItems(), (std::vector<int>{2, 3, 4, 5, 6, 7}));
}

TEST_F(PaginationGridTest, BeginsWhereItIsTold) {
	list->initPosition = 998;
	show(1000, 1);
	EXPECT_EQ(shownItems(), (std::vector<int>{994, 995, 996, 997, 998, 999}));
	EXPECT_EQ(view.clipOffset.y, 200 - 50 * 1000);
}

TEST_F(PaginationGridTest, StaysWhereItStood) {
	list->cashScroll = true;
	show(1000, 1);
	view.moveBy({0, 510});
	list->refreshTable(1000);
	frames(8); // without scrolling there from the top
	EXPECT_EQ(shownItems(), (std::vector<int>{10, 11, 12, 13, 14, 15}));
	EXPECT_EQ(view.clipOffset.y, -510);
	view.moveBy({0, 50 * 1000 - 200 - 510});
	show(999, 1); // the last one in sight has gone
	EXPECT_EQ(view.clipOffset.y, 200 - 50 * 999);
	show(2, 1);
	EXPECT_EQ(view.clipOffset.y, 0);
	show(1000, 1);
	view.moveBy({0, -30}); // somebody pulls it beyond its start
	show(1000, 1);
	EXPECT_EQ(view.clipOffset.y, 0);
}

TEST_F(PaginationGridTest, ForgetsWhereAnotherListStood) {
	show(1000, 1);
	view.moveBy({0, 510});
	list->refreshTable(800); // another list, from its top
	frames(4);
	list->refreshTable(799); // the player is quick
	list->stay();
	frames(60);
	EXPECT_EQ(view.clipOffset.y, 0);
}

} // namespace
