#include "engine/core/Log.h"
#include "engine/core/Stage.h"
#include "engine/layout/Binding.h"

#include <gtest/gtest.h>

using namespace engine;

namespace {

std::string story;

// Writes down its hooks.
struct Witness : Component {
	void onCreate() override { story += "create "; }
	void onEnable() override { story += "enable "; }
	void onStart() override { story += "start "; }
	void onUpdate() override { story += "update "; }
	void onLateUpdate() override { story += "late "; }
	void onDisable() override { story += "disable "; }
	void onDestroy() override { story += "destroy "; }
};

struct NodeTest : testing::Test {
	Stage stage;
	NodeTest() { story.clear(); }
};

TEST_F(NodeTest, CreationReturnsBeforeStartAndHooksComeInOrder) {
	Node& node = Node::create("a");
	node.add<Witness>();
	EXPECT_EQ(story, "create enable ");
	stage.frame();
	EXPECT_EQ(story, "create enable start update late ");
	node.setActive(false);
	stage.frame();
	EXPECT_EQ(story, "create enable start update late disable ");
	node.destroy();
	node.destroy();
	stage.frame();
	EXPECT_EQ(story, "create enable start update late disable destroy ");
}

TEST_F(NodeTest, AHiddenComponentStartsWhenFirstShown) {
	Node& parent = Node::create("a");
	parent.setActive(false);
	Node::create("b", &parent).add<Witness>();
	stage.frame();
	EXPECT_EQ(story, "create ");
	parent.setActive(true);
	stage.frame();
	EXPECT_EQ(story, "create enable start update late ");
}

TEST_F(NodeTest, ADestroyedNodeLeavesTheTreeAtOnceButLastsUntilTheFrameEnds) {
	Node& parent = Node::create("a");
	Node& child = Node::create("b", &parent);
	child.setTag("tagged");
	Ref<Node> ref = &child;
	Ref<Node> empty;
	child.destroy();
	EXPECT_FALSE(ref);
	EXPECT_EQ(ref, nullptr);
	EXPECT_EQ(parent.childCount(), 0u);
	EXPECT_EQ(stage.findByTag("tagged"), nullptr);
	EXPECT_EQ(ref->name(), "b");
	stage.frame();
	EXPECT_THROW(ref->name(), std::logic_error);
	EXPECT_THROW(empty->name(), std::logic_error);
}

TEST_F(NodeTest, AnErrorInAHookEndsThatStepOnly) {
	struct Faulty : Component {
		void onUpdate() override { throw std::runtime_error("on purpose"); }
	};
	const LogCapture log;
	Node::create("a").add<Faulty>();
	Node::create("b").add<Witness>();
	stage.frame();
	EXPECT_EQ(story, "create enable start update late ");
	EXPECT_TRUE(log.contains("Faulty: on purpose")) << "it tells whose step it was";
}

TEST_F(NodeTest, ANewParentKeepsTheLocalPlaceOrTheOneOnTheScreen) {
	Node& left = Node::create("left");
	left.setPosition({100, 0});
	left.setScale(2);
	Node& right = Node::create("right");
	right.setPosition({-50, 10});
	Node::create("elder", &right);
	Node& moving = Node::create("moving", &left);
	moving.setPosition({10, 5});
	moving.setParent(right, Node::Keep::Screen);
	EXPECT_EQ(moving.worldPosition(), Vec3(120, 10));
	EXPECT_EQ(moving.position(), Vec3(170, 0));
	EXPECT_EQ(moving.scale().x, 2);
	EXPECT_EQ(right.child(1), &moving);
	moving.setParent(left);
	EXPECT_EQ(moving.position(), Vec3(170, 0));
}

TEST_F(NodeTest, AHalfTurnAboutTheUprightAxisSwapsSidesAndDepth) {
	Node& parent = Node::create("a");
	parent.setRotation({0, 180, 0});
	Node& child = Node::create("b", &parent);
	child.setPosition({3, 4, 5});
	EXPECT_NEAR(child.worldPosition().x, -3, 1e-5);
	EXPECT_NEAR(child.worldPosition().y, 4, 1e-5);
	EXPECT_NEAR(child.worldPosition().z, -5, 1e-5);
}

// Routines.
struct Walker : Component {
	std::string steps;
	Routine walk() {
		steps += "a";
		co_await nextFrame();
		steps += "b";
		co_await inner();
		steps += "e";
	}
	Routine inner() {
		steps += "c";
		co_await seconds(0.1);
		steps += "d";
	}
	Routine suicidal() {
		steps += "x";
		node().destroy();
		steps += "y";
		co_await nextFrame();
		steps += "z";
	}
	Routine replacing() {
		start("walk", walk());
		steps += "1";
		co_await nextFrame();
		steps += "2";
	}
};

TEST_F(NodeTest, ARoutineRunsToItsFirstWaitAtOnceAndThenOnceAFrame) {
	Walker& walker = Node::create("a").add<Walker>();
	walker.start("walk", walker.walk());
	EXPECT_EQ(walker.steps, "a");
	stage.frame();
	EXPECT_EQ(walker.steps, "abc");
	stage.frame();
	stage.frame();
	EXPECT_EQ(walker.steps, "abc");
	stage.frame();
	EXPECT_EQ(walker.steps, "abcde");
	EXPECT_FALSE(walker.isStarted("walk"));
}

TEST_F(NodeTest, ARoutinePausesWhileItsNodeIsHiddenButNotWithItsComponentOff) {
	Walker& walker = Node::create("a").add<Walker>();
	walker.setActive(false);
	walker.start("walk", walker.walk());
	stage.frame();
	EXPECT_EQ(walker.steps, "a");
	walker.setActive(true);
	walker.setEnabled(false);
	stage.frame();
	EXPECT_EQ(walker.steps, "abc");
}

TEST_F(NodeTest, WhatIsStoppedOrOrphanedFromInsideRunsOnToItsNextWait) {
	Walker& walker = Node::create("a").add<Walker>();
	walker.start("walk", walker.replacing()); // replaces itself
	EXPECT_EQ(walker.steps, "a1");
	stage.frame();
	EXPECT_EQ(walker.steps, "a1bc");
	const Ref<Walker> ref = &walker;
	walker.start(walker.suicidal());
	EXPECT_EQ(ref->steps, "a1bcxy");
	stage.frame();
	EXPECT_THROW(ref->steps.clear(), std::logic_error);
}

TEST_F(NodeTest, SecondsAreFramesRoundedUpWithATolerance) {
	for (const auto& [time, frames] : {std::pair(1.0, 30), {0.1, 3}, {0.05, 2}, {0.01, 1}, {0.0, 1}})
		EXPECT_EQ(seconds(time).frames, frames) << time;
}

// Handlers.
struct Listener : Component {
	Handlers<int>* list = nullptr;
	std::string heard;
	void first(int value) {
		heard += "first" + std::to_string(value) + " ";
		list->remove({this, &Listener::second});
		list->add({this, &Listener::late});
		node().destroy();
	}
	void second() { heard += "second "; }
	void third() { heard += "third "; }
	void late() { heard += "late "; }
};

TEST_F(NodeTest, HandlersSkipWhatIsRemovedAndSaveWhatIsAddedForTheNextCall) {
	Handlers<int> list;
	Listener& listener = Node::create("a").add<Listener>();
	Listener& other = Node::create("b").add<Listener>();
	listener.list = &list;
	list.add({&listener, &Listener::second});
	list.add({&other, &Listener::third});
	list.addFirst({&listener, &Listener::first});
	list(7);
	EXPECT_EQ(listener.heard, "first7 ");
	EXPECT_EQ(other.heard, "third ");
	EXPECT_TRUE(list.contains({&listener, &Listener::late}));
}

// What a class lists can be wired, in derived classes too.
struct Base : Component {
	Ref<Node> icon;
	int count = 0;
	BIND(Base, icon, count)
};
struct Heir : Base {
	std::vector<Ref<Witness>> witnesses;
	int clicks = 0;
	void click() { ++clicks; }
	BIND(Heir, witnesses)
	HANDLERS(Heir, click)
};

TEST_F(NodeTest, AClassListsWhatALayoutMayWire) {
	Heir& heir = Node::create("a").add<Heir>();
	Node& witness = Node::create("w");
	witness.add<Witness>();
	std::string names;
	for (const ClassLine* line = ClassLine::first; line; line = line->next) {
		void* const self = line->cast(heir);
		if (!self) continue;
		for (const Member& member : line->members()) {
			names += member.name + std::string(" ");
			void* const found = member.find(self);
			if (member.wire) {
				EXPECT_TRUE(member.wire(found, witness) || member.wire(found, *witness.get<Witness>()));
			}
			if (member.set) {
				EXPECT_FALSE(member.set(found, "4x"));
				EXPECT_TRUE(member.set(found, "4"));
			}
		}
		for (const Operation& operation : line->operations()) operation.bind(self)(witness);
	}
	EXPECT_EQ(names, "witnesses icon count ");
	EXPECT_EQ(heir.clicks, 1);
	EXPECT_EQ(heir.count, 4);
	EXPECT_EQ(heir.witnesses.size(), 1u);
	EXPECT_EQ(heir.icon, &witness);
}

} // namespace
