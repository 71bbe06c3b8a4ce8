#include "Fingers.h"

#include "engine/layout/Layout.h"
#include "engine/widgets/Scroll.h"

#include <gtest/gtest.h>

#include <cmath>

using namespace engine;
using namespace fingers;

namespace {

struct ScrollTest : testing::Test {
	Stage stage;

	// A window of 200 by 200 on a column of buttons, 100 units each.
	static ScrollView& list(int rows, const std::string& attributes = "axis='y'") {
		std::string xml = "<scroll size='200 200' " + attributes + "><grid cell='200 100' perLine='1' at='-100 100'>";
		for (int i = 0; i < rows; ++i) xml += "<touch size='200 100' name='row'/>";
		Layout::add("Prefabs/list", xml + "</grid></scroll>");
		ScrollView& view = Layout::create<ScrollView>("Prefabs/list");
		frames(2);
		return view;
	}
	static Rect window(const ScrollView& view) { return onScreen(view.node(), view.clipArea()); }
	static float scrolled(const ScrollView& view) { return view.node().position().y; }
};

TEST_F(ScrollTest, DraggingMovesTheContentAndLeavesTheWindowWhereItIs) {
	ScrollView& view = list(10);
	int clicks = 0;
	Node& row = *view.node().child(0)->child(0);
	row.get<TouchArea>()->click.add(Action(&row, "count", [&](Node&) { ++clicks; }));
	std::vector<Vec2> totals;
	view.dragStart.add(Handler<Vec2>(&view, "start", [&](Vec2 total) { totals.push_back(total); }));
	view.dragEnd.add(Handler<Vec2>(&view, "end", [&](Vec2 total) { totals.push_back(total); }));

	down({0, 50});
	EXPECT_TRUE(row.get<TouchArea>()->isHeld());
	move({30, 80});
	EXPECT_FALSE(row.get<TouchArea>()->isHeld()) << "no long press while the list scrolls";
	move({30, 110});
	EXPECT_EQ(view.node().position(), Vec3(0, 60));
	EXPECT_EQ(view.clipOffset, (Vec2{0, -60}));
	EXPECT_EQ(window(view), (Rect{-100, -100, 200, 200}));
	EXPECT_TRUE(view.isDragged());
	up({30, 110});
	EXPECT_EQ(totals, (std::vector<Vec2>{{30, 30}, {30, 60}}));
	EXPECT_EQ(clicks, 0);
	EXPECT_FALSE(view.isDragged());

	const float released = scrolled(view);
	frames(60);
	EXPECT_GT(scrolled(view), released + 20) << "it glides on";
	const float rest = scrolled(view);
	frames(5);
	EXPECT_EQ(scrolled(view), rest) << "and comes to rest";
}

TEST_F(ScrollTest, AHandThatSlipsStillClicksWhereTheListCantFollowIt) {
	const struct {
		int rows;
		Vec2 slip;
		int clicks;
	} cases[] = {{10, {0, 20}, 0}, {10, {20, 0}, 1}, {2, {0, 20}, 1}};
	for (const auto& [rows, slip, expected] : cases) {
		ScrollView& view = list(rows);
		int clicks = 0;
		Node& row = *view.node().child(0)->child(0);
		row.get<TouchArea>()->click.add(Action(&row, "count", [&](Node&) { ++clicks; }));
		drag({{0, 50}, Vec2{0, 50} + slip});
		EXPECT_EQ(clicks, expected) << rows << " rows, " << slip.x << " " << slip.y;
		view.destroy();
		frames(1);
	}
}

TEST_F(ScrollTest, PastItsEndsItComesBackOrStops) {
	ScrollView& soft = list(10);
	drag({{0, 50}, {0, -50}, {0, -90}});
	EXPECT_LT(scrolled(soft), -20);
	frames(60);
	EXPECT_NEAR(scrolled(soft), 0, 0.01);
	drag({{0, -90}, {0, 90}, {0, 5000}});
	frames(60);
	EXPECT_NEAR(scrolled(soft), 800, 0.01);
	soft.resetPosition();
	EXPECT_EQ(scrolled(soft), 0);
	soft.destroy();

	ScrollView& hard = list(10, "axis='y' springsBack='false'");
	down({0, 50});
	move({0, -50});
	EXPECT_EQ(scrolled(hard), 0);
	up({0, -50});
	hard.destroy();

	ScrollView& small = list(1);
	drag({{0, 50}, {0, 90}});
	frames(60);
	EXPECT_NEAR(scrolled(small), 0, 0.01) << "what fits the window stays at its start";
}

TEST_F(ScrollTest, ItsSpringTellsItsEndOnceAlsoWhenAFingerStopsIt) {
	ScrollView& view = list(10);
	int ends = 0;
	const Action end(&view, "end", [&](Node&) { ++ends; });
	view.springTo({0, 300}, 20, end);
	EXPECT_EQ(ends, 0);
	frames(60);
	EXPECT_EQ(ends, 1);
	EXPECT_EQ(scrolled(view), 300);
	view.springTo({0, 0}, 8, end);
	frames(2);
	down({0, 0});
	EXPECT_EQ(ends, 2);
	const float stopped = scrolled(view);
	frames(3);
	EXPECT_EQ(scrolled(view), stopped);
	up({0, 0});
	view.springTo({0, 0}, 8, end);
	view.springTo({0, 100}, 100);
	frames(30);
	EXPECT_EQ(ends, 2) << "a replaced spring gives no notice";
}

TEST_F(ScrollTest, TheWheelScrollsAndStopsAtTheEnds) {
	ScrollView& view = list(10);
	Touch::current().wheel({0, 0}, 1);
	frames(40);
	EXPECT_EQ(scrolled(view), 0);
	Touch::current().wheel({0, 0}, -1);
	frames(40);
	EXPECT_GT(scrolled(view), 50);
	Touch::current().wheel({0, 0}, -100);
	frames(40);
	EXPECT_NEAR(scrolled(view), 800, 0.01);
}

TEST_F(ScrollTest, ABarShowsThePlaceAndMovesTheView) {
	Layout::add("Prefabs/barred", R"(
		<node>
			<scroll name="list" size="200 200" verticalBar="bar"><touch size="200 1000" at="0 -400"/></scroll>
			<scrollBar name="bar" size="200 20" at="110 0" rotation="-90"/>
		</node>)");
	Node& node = Layout::create("Prefabs/barred");
	ScrollView& view = *node.child(0)->get<ScrollView>();
	Slider& bar = *node.child(1)->get<Slider>();
	int ends = 0;
	bar.dragEnd.add(Action(&bar, "end", [&](Node&) { ++ends; }));
	frames(1);
	EXPECT_EQ(bar.value(), 0);
	view.moveBy({0, 400});
	EXPECT_EQ(bar.value(), 0.5f);
	drag({{110, 50}, {110, 0}, {110, -50}});
	EXPECT_NEAR(bar.value(), 0.75, 0.001);
	EXPECT_NEAR(scrolled(view), 600, 0.1);
	EXPECT_EQ(ends, 1);
}

TEST_F(ScrollTest, ACellCanKeepItsDragOrHandItToAnotherView) {
	ScrollView& view = list(10);
	Node& row = *view.node().child(0)->child(0);
	view.setDragging(false);
	drag({{0, 50}, {0, 90}});
	EXPECT_EQ(scrolled(view), 0);
	view.setDragging(true);
	ScrollDrag& forward = row.add<ScrollDrag>();
	forward.setEnabled(false);
	drag({{0, 50}, {0, 90}});
	EXPECT_EQ(scrolled(view), 0);
	forward.setEnabled(true);
	down({0, 50});
	move({0, 90});
	EXPECT_EQ(scrolled(view), 40);
	forward.setEnabled(false);
	move({0, 140});
	EXPECT_EQ(scrolled(view), 40) << "switched off, it lets go of the view at once";
	up({0, 140});
}

TEST_F(ScrollTest, InNestedViewsTheOneThatMovesInTheDragsDirectionTakesIt) {
	Layout::add("Prefabs/nested", R"(
		<scroll name="pages" axis="x" size="200 200">
			<scroll name="list" axis="y" size="200 200"><touch size="200 600" at="0 -200"/></scroll>
			<touch size="200 200" at="200 0"/>
		</scroll>)");
	ScrollView& pages = Layout::create<ScrollView>("Prefabs/nested");
	ScrollView& inner = *pages.node().child(0)->get<ScrollView>();
	frames(1);
	down({0, 0});
	move({-50, 10});
	EXPECT_EQ(pages.node().position(), Vec3(-50, 0));
	EXPECT_EQ(inner.node().position(), Vec3());
	up({-50, 10});
	pages.resetPosition();
	down({0, 0});
	move({0, 50});
	EXPECT_EQ(inner.node().position().y, 50);
	up({0, 50});
}

struct Pages : ScrollTest {
	Node* view = nullptr;
	PageSettler* pages = nullptr;
	int changes = 0, rests = 0;
	void SetUp() override {
		Layout::add("Prefabs/pages", R"(
			<scroll size="400 200" axis="x">
				<pages cell="400 200" at="-200 100" flick="60">
					<touch size="400 200"/><touch size="400 200"/><touch size="400 200"/>
				</pages>
			</scroll>)");
		view = &Layout::create("Prefabs/pages");
		pages = view->getBelow<PageSettler>();
		pages->changing.add(Action(pages, "changing", [this](Node&) { ++changes; }));
		pages->settled.add(Action(pages, "settled", [this](Node&) { ++rests; }));
		frames(2);
	}
	std::size_t page() const { return pages->centred()->index(); }
};

TEST_F(Pages, ADragSettlesOnTheNearestPageAFlickOnTheNext) {
	drag({{0, 0}, {-250, 0}});
	EXPECT_EQ(page(), 1u);
	EXPECT_EQ(rests, 0);
	frames(60);
	EXPECT_EQ(rests, 1);
	EXPECT_EQ(view->position().x, -400);
	drag({{0, 0}, {-40, 0}});
	EXPECT_EQ(page(), 1u);
	drag({{0, 0}, {-80, 0}});
	EXPECT_EQ(page(), 2u);
	frames(60);
	drag({{0, 0}, {-80, 0}});
	frames(60);
	EXPECT_EQ(page(), 2u) << "there is none behind the last";
	EXPECT_EQ(view->position().x, -800);
	EXPECT_EQ(changes, 2);
	pages->settleOn(*pages->node().child(0));
	frames(3);
	tap({0, 0});
	frames(60);
	EXPECT_NEAR(std::fmod(view->position().x, 400), 0, 0.01) << "a touch that stops it sends it on its way again";
	pages->settleOn(*pages->node().child(2), true);
	frames(1);
	EXPECT_EQ(view->position().x, -800) << "at once";
}

TEST_F(Pages, ATapLeavesAPageInTheMiddleThatIsNarrowerThanItsRoom) {
	for (Node* page : pages->node().children()) page->get<Widget>()->setSize({360, 200});
	tap({0, 0});
	frames(60);
	EXPECT_EQ(view->position().x, 0);
}

TEST_F(Pages, AFlickGoesOnFromWhereverTheViewStands) {
	drag({{0, 0}, {-80, 0}});
	EXPECT_EQ(page(), 1u) << "also the first one";
	frames(60);
	view->get<ScrollView>()->moveBy({400, 0}); // as buttons do
	drag({{0, 0}, {-80, 0}});
	frames(60);
	EXPECT_EQ(view->position().x, -400);
	Touch::current().wheel({0, 0}, -1);
	frames(90);
	EXPECT_EQ(page(), 2u) << "a notch of the wheel is a flick, too";
	EXPECT_EQ(view->position().x, -800);
}

TEST_F(Pages, TheWheelReachesTheFirstAndTheLastOfANarrowRow) {
	Layout::add("Prefabs/row", R"(
		<scroll size="600 200" axis="x">
			<pages cell="200 200" at="-300 100" flick="80">
				<touch size="200 200"/><touch size="200 200"/><touch size="200 200"/><touch size="200 200"/>
			</pages>
		</scroll>)");
	view->destroy();
	view = &Layout::create("Prefabs/row");
	pages = view->getBelow<PageSettler>();
	frames(2);
	pages->settleOn(*pages->node().child(1));
	frames(60);
	const std::pair<float, std::size_t> turns[] = {{1, 0}, {1, 0}, {-1, 1}, {-1, 2}, {-1, 3}, {-1, 3}, {1, 2}};
	for (const auto& [notches, expected] : turns) {
		Touch::current().wheel({0, 0}, notches);
		frames(90);
		EXPECT_EQ(page(), expected);
	}
}

} // namespace
