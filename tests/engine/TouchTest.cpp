#include "engine/input/Touch.h"
#include "engine/core/Stage.h"
#include "engine/input/Keys.h"

#include <gtest/gtest.h>

using namespace engine;

namespace {

// Writes down what happens to its area, with the name of its node.
struct Diary : Component {
	static inline std::string story;
	void onStart() override {
		TouchArea& area = *get<TouchArea>();
		area.press.add({this, &Diary::press});
		area.release.add({this, &Diary::release});
		area.click.add({this, &Diary::click});
		area.dragStart.add({this, &Diary::dragStart});
		area.drag.add({this, &Diary::drag});
		area.dragEnd.add({this, &Diary::dragEnd});
		area.drop.add({this, &Diary::drop});
	}
	void press() { write("press"); }
	void release() { write("release"); }
	void click() { write("click"); }
	void dragStart() { write("start"); }
	void drag() { write("drag"); }
	void dragEnd() { write("end"); }
	void drop(Node& dragged) { write("drop(" + dragged.name() + ")"); }
	void write(const std::string& what) { story += name() + ":" + what + " "; }
};

struct TouchTest : testing::Test {
	Stage stage;
	TouchTest() { Diary::story.clear(); }

	static Node& area(const std::string& name, Vec2 at, Vec2 size = {100, 100}, Node* parent = nullptr) {
		Node& node = Node::create(name, parent);
		node.setPosition(at);
		node.add<Widget>().setSize(size);
		node.add<TouchArea>();
		node.add<Diary>();
		return node;
	}
	std::string tap(Vec2 place, int id = 0) {
		stage.frame();
		Diary::story.clear();
		Touch::current().down(id, place);
		stage.frame();
		Touch::current().up(id, place);
		stage.frame();
		return Diary::story;
	}
	void dragAlong(std::vector<Vec2> places, int id = 0) {
		stage.frame();
		Diary::story.clear();
		Touch::current().down(id, places.front());
		for (const Vec2 place : places) {
			Touch::current().move(id, place);
			stage.frame();
		}
		Touch::current().up(id, places.back());
		stage.frame();
	}
};

TEST_F(TouchTest, AClickGoesToTheTopmostAreaInTheOrderOfDrawing) {
	Node& low = area("low", {});
	Node& high = area("high", {});
	EXPECT_EQ(tap({}), "high:press high:release high:click ");
	low.get<Widget>()->depth = 1;
	EXPECT_EQ(tap({}), "low:press low:release low:click ");
	high.get<Widget>()->order = 1;
	EXPECT_EQ(tap({}), "high:press high:release high:click ");
	Node& layer = Node::create("layer");
	layer.add<Layer>();
	low.setParent(layer);
	EXPECT_EQ(tap({}), "low:press low:release low:click ");
	low.get<TouchArea>()->passesOn = true;
	EXPECT_EQ(tap({}), "low:press high:press low:release high:release low:click high:click ");
	low.setActive(false);
	EXPECT_EQ(tap({}), "high:press high:release high:click ");
}

TEST_F(TouchTest, AnAreaWithoutHandlersBlocksAndAPanelClips) {
	area("covered", {});
	Node& blocker = Node::create("blocker");
	blocker.add<TouchArea>().areaSize = Vec2{10, 10};
	EXPECT_EQ(tap({}), "");
	EXPECT_EQ(tap({20, 0}), "covered:press covered:release covered:click ");
	Node& panel = Node::create("panel");
	panel.setPosition({300, 0});
	panel.add<Panel>().setSize({100, 100});
	area("clipped", {}, {400, 50}, &panel);
	EXPECT_EQ(tap({340, 0}), "clipped:press clipped:release clipped:click ");
	EXPECT_EQ(tap({360, 0}), "");
}

TEST_F(TouchTest, ATouchThatMovedOnIsADragAndNoClick) {
	area("card", {});
	area("place", {200, 0});
	dragAlong({{0, 0}, {5, 0}, {30, 0}, {200, 0}});
	EXPECT_EQ(Diary::story, "card:press card:start card:drag card:drag card:release card:end place:drop(card) ");
	dragAlong({{0, 0}, {8, 0}});
	EXPECT_EQ(Diary::story, "card:press card:release card:click ");
}

TEST_F(TouchTest, AnUnsteadyHandStillClicksWhereNothingCanBeDragged) {
	struct Button : Component {
		int clicks = 0;
		void onStart() override { get<TouchArea>()->click.add({this, &Button::click}); }
		void click() { ++clicks; }
	};
	Node& node = Node::create("button");
	node.add<Widget>().setSize({100, 50});
	node.add<TouchArea>();
	Button& button = node.add<Button>();
	const struct {
		Vec2 from, to;
		int clicks;
	} presses[] = {{{}, {25, 0}, 1}, {{}, {40, 0}, 0}, {{0, 20}, {0, 40}, 0}}; // the last one leaves the button
	for (const auto& [from, to, clicks] : presses) {
		button.clicks = 0;
		dragAlong({from, to});
		EXPECT_EQ(button.clicks, clicks) << to.x << " " << to.y;
	}
	area("skill", {200, 0}).get<TouchArea>()->everyTap = true;
	dragAlong({{200, 0}, {225, 0}});
	EXPECT_EQ(Diary::story, "skill:press skill:release skill:click ");
}

TEST_F(TouchTest, EachFingerHoldsItsOwn) {
	area("left", {-200, 0});
	area("right", {200, 0});
	stage.frame();
	Touch::current().down(1, {-200, 0});
	Touch::current().down(2, {200, 0});
	stage.frame();
	Touch::current().up(2, {200, 0});
	Touch::current().move(1, {-200, 50});
	stage.frame();
	Touch::current().up(1, {-200, 60});
	stage.frame();
	EXPECT_EQ(Diary::story,
		"left:press right:press right:release right:click left:start left:drag left:drag left:release "
		"left:end ");
}

TEST_F(TouchTest, WhatIsHiddenOrLetGoGivesNoClick) {
	Node& button = area("a", {});
	for (const bool hidden : {true, false}) {
		stage.frame();
		Diary::story.clear();
		Touch::current().down(0, {});
		stage.frame();
		if (hidden)
			button.setActive(false);
		else
			Touch::current().letGo(button);
		Touch::current().up(0, {});
		stage.frame();
		EXPECT_EQ(Diary::story, "a:press a:release ");
		button.setActive(true);
	}
	Touch::current().enabled = false;
	EXPECT_EQ(tap({}), "");
}

TEST_F(TouchTest, ADoubleTapCountsOnceWhereItsFirstHalfHasBroughtSomethingNew) {
	Node& button = area("a", {});
	area("b", {200, 0});
	const auto tapAgain = [&](Vec2 place, int later = 0) {
		tap({});
		Touch::current().expectDoubleTap();
		for (int i = 0; i < later; ++i) stage.frame();
		return tap(place);
	};
	EXPECT_EQ(tapAgain({20, 20}), "");
	EXPECT_EQ(tapAgain({200, 0}), "b:press b:release b:click ");
	EXPECT_EQ(tapAgain({}, 9), "a:press a:release a:click ");
	button.get<TouchArea>()->everyTap = true;
	EXPECT_EQ(tapAgain({}), "a:press a:release a:click ");
}

TEST_F(TouchTest, WhoPressedBeforeAScreenWasSeenMeantTheOneBefore) {
	struct Door : Component {
		void onStart() override { get<TouchArea>()->click.add({this, &Door::open}); }
		void open() { Touch::current().expectScreen(); }
	};
	area("door", {}).add<Door>();
	area("other", {200, 0});
	stage.frame();
	Touch& touch = Touch::current();
	for (const Vec2 place : {Vec2{}, Vec2{200, 0}}) { // both while a slow machine was busy
		touch.down(0, place);
		touch.up(0, place);
	}
	stage.frame();
	EXPECT_EQ(Diary::story, "door:press door:release door:click ");
	touch.down(0, {200, 0});
	touch.forgetPresses();
	touch.up(0, {200, 0});
	stage.frame();
	EXPECT_EQ(Diary::story, "door:press door:release door:click ");
	EXPECT_EQ(tap({200, 0}), "other:press other:release other:click ");
	for (int i = 0; i < 9; ++i) stage.frame();
	Diary::story.clear();
	touch.down(0, {200, 0});
	stage.frame();
	touch.expectScreen();
	touch.up(0, {200, 0});
	stage.frame();
	EXPECT_EQ(Diary::story, "other:press other:release ") << "it was held when the screen came";
}

TEST_F(TouchTest, WhoTapsOnWhileAScreenComesDoesNotPressWhatHasToBeSeenFirst) {
	area("a", {}).get<TouchArea>()->seenFirst = true;
	const auto tapOn = [&](int before, int after) {
		tap({});
		for (int i = 0; i < before; ++i) stage.frame();
		Touch::current().expectScreen();
		for (int i = 0; i < after; ++i) stage.frame();
		return tap({});
	};
	EXPECT_EQ(tapOn(0, 12), "");
	EXPECT_EQ(tap({30, 0}), "a:press a:release a:click ") << "they aim at it";
	EXPECT_EQ(tapOn(0, 30), "a:press a:release a:click ");
	EXPECT_EQ(tapOn(0, 12), "");
	for (int i = 0; i < 12; ++i) stage.frame();
	EXPECT_EQ(tap({}), "") << "they haven't paused yet";
	for (int i = 0; i < 20; ++i) stage.frame();
	EXPECT_EQ(tap({}), "a:press a:release a:click ");
	EXPECT_EQ(tapOn(30, 10), "a:press a:release a:click ") << "nobody taps on as slowly as that";
	Touch::current().expectDoubleTap();
	for (int i = 0; i < 10; ++i) stage.frame();
	EXPECT_EQ(tap({}), "a:press a:release a:click ") << "the screen is known by now";
	for (int i = 0; i < 30; ++i) stage.frame();
	Touch::current().expectHurry();
	EXPECT_EQ(tap({}), "");

	area("door", {200, 0});
	Node& veil = Node::create("veil");
	veil.add<Widget>().setSize({100, 100});
	veil.add<TouchArea>();
	for (int i = 0; i < 30; ++i) stage.frame();
	tap({200, 0});
	tap({});
	veil.setActive(false);
	Touch::current().expectScreen();
	for (int i = 0; i < 12; ++i) stage.frame();
	EXPECT_EQ(tap({}), "a:press a:release a:click ") << "they know where it is, and were only too early";
}

TEST_F(TouchTest, AHandlerMayDestroyWhatIsTouched) {
	struct Leaving : Component {
		void onStart() override { get<TouchArea>()->press.add({this, &Leaving::leave}); }
		void leave() { destroy(); }
	};
	area("a", {}).add<Leaving>();
	EXPECT_EQ(tap({}), "a:press ");
	EXPECT_EQ(tap({}), "");
}

TEST_F(TouchTest, KeysGoDownAndUpInOneFrameEach) {
	Keys& keys = Keys::current();
	keys.down(Key::Escape);
	EXPECT_FALSE(keys.wentDown(Key::Escape));
	stage.frame();
	EXPECT_TRUE(keys.wentDown(Key::Escape) && keys.isDown(Key::Escape) && !keys.wentUp(Key::Escape));
	keys.down(Key::Escape); // the system repeats it
	stage.frame();
	EXPECT_TRUE(!keys.wentDown(Key::Escape) && keys.isDown(Key::Escape));
	keys.up(Key::Escape);
	stage.frame();
	EXPECT_TRUE(!keys.isDown(Key::Escape) && keys.wentUp(Key::Escape));
	keys.down(Key::J);
	keys.up(Key::J);
	stage.frame();
	EXPECT_TRUE(keys.wentDown(Key::J) && keys.wentUp(Key::J) && !keys.isDown(Key::J));
	keys.down(Key::J);
	stage.frame();
	keys.up(Key::J);
	keys.down(Key::J); // and held
	stage.frame();
	EXPECT_TRUE(keys.isDown(Key::J));
}

} // namespace
