#include "Fingers.h"

#include "game/app/widgets/LimitUIDragScrollVIew.h"
#include "game/app/widgets/PaginationGrid.h"

#include <gtest/gtest.h>

using namespace fingers;

namespace {

ScrollView& addView(Vec2 size) {
	ScrollView& view = Node::create("list").add<ScrollView>();
	view.setSize(size);
	view.node().add<TouchArea>();
	return view;
}

TEST(ScrollHelpers, AFingerTakesALongListToItsLastItemAndBack) {
	engine::Stage stage;
	ScrollView& view = addView({300, 200});
	PaginationGrid& list = view.node().add<PaginationGrid>();
	list.cellWidth = 300;
	list.cellHeight = 50;
	int lowest = 0, highest = 0;
	list.initCellHandler = [](int) { return &Node::create("cell"); };
	list.refreshCellHandler = [&](int item, Node&) {
		lowest = std::min(lowest, item);
		highest = std::max(highest, item);
	};
	list.refreshTable(100);
	frames(20);
	drag({{0, 0}, {0, 90}, {0, 90000}});
	frames(90);
	EXPECT_EQ(highest, 99);
	EXPECT_NEAR(view.clipOffset.y, 200 - 100 * 50, 0.1);
	drag({{0, 0}, {0, -90}, {0, -90000}});
	frames(90);
	EXPECT_EQ(lowest, 0);
	EXPECT_NEAR(view.clipOffset.y, 0, 0.1);
}

TEST(ScrollHelpers, OnlyQuickSidewaysDragsReachTheOuterView) {
	engine::Stage stage;
	ScrollView& view = addView({300, 200});
	view.axis = ScrollView::Axis::Horizontal;
	Node& cell = Node::create("cell", &view.node());
	cell.setPosition({450, 0});
	cell.add<engine::Widget>().setSize({1200, 200});
	cell.add<LimitUIDragScrollVIew>().limitDragDeltaX = 10;
	frames(1);
	down({0, 0});
	move({-8, 40});
	EXPECT_EQ(view.node().position().x, 0);
	move({-28, 40});
	EXPECT_EQ(view.node().position().x, -20);
	up({-28, 40});
	EXPECT_FALSE(view.isDragged());
}

} // namespace
