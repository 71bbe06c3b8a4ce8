#include "engine/widgets/Motion.h"
#include "engine/core/Stage.h"
#include "engine/widgets/Widget.h"

#include <gtest/gtest.h>

#include <cmath>
#include <utility>

using namespace engine;

namespace {

struct MotionTest : testing::Test {
	Stage stage;
	Node& node = Node::create("moved");
	Component& listener = Node::create("listener").add<Widget>();
	int ends = 0;
	Action count{&listener, "count", [this](Node&) { ++ends; }};

	void frames(int number) {
		for (int i = 0; i < number; ++i) stage.frame();
	}
};

TEST_F(MotionTest, ATweenArrivesInItsTimeAndTellsItsEndOnceAndNeverInsideTheCall) {
	PositionTween::begin(node, 0, {5, 0}, count);
	EXPECT_EQ(ends, 0);
	frames(2);
	EXPECT_EQ(ends, 1);
	PositionTween::begin(node, 1, {35, 0}, count);
	frames(15);
	EXPECT_NEAR(node.position().x, 20, 1.1);
	EXPECT_EQ(ends, 1);
	frames(16);
	EXPECT_EQ(node.position(), Vec3(35, 0));
	frames(30);
	EXPECT_EQ(ends, 2);
}

TEST_F(MotionTest, BegunInTheMiddleOfAFrameItIsSeenAtItsBeginning) {
	struct Opening : Component {
		void onUpdate() override {
			if (!std::exchange(begun, true)) ScaleTween::begin(node(), 1, {1, 1, 1}).from = {};
		}
		bool begun = false;
	};
	node.add<Opening>();
	frames(1);
	EXPECT_EQ(node.scale(), Vec3());
}

TEST_F(MotionTest, HiddenItWaits) {
	PositionTween::begin(node, 0.1, {3, 0}, count);
	Spring::begin(node, {0, 9}, 20, count);
	node.setActive(false);
	frames(60);
	EXPECT_EQ(ends, 0);
	EXPECT_EQ(node.position(), Vec3());
	node.setActive(true);
	frames(60);
	EXPECT_EQ(ends, 2);
}

TEST_F(MotionTest, ReplacedDroppedOrDestroyedItGivesNoNotice) {
	const auto runOut = [&](const char* how, auto&& part) {
		ends = 0;
		part();
		frames(60);
		EXPECT_EQ(ends, 0) << how;
	};
	runOut("replaced tween", [&] {
		PositionTween::begin(node, 0.5, {3, 0}, count);
		frames(3);
		PositionTween::begin(node, 0.5, {7, 0});
	});
	EXPECT_EQ(node.position(), Vec3(7, 0));
	runOut("replaced spring", [&] {
		Spring::begin(node, {3, 0}, 20, count);
		frames(3);
		Spring::begin(node, {8, 0}, 20);
	});
	EXPECT_EQ(node.position(), Vec3(8, 0));
	runOut("dropped spring", [&] {
		Spring::begin(node, {3, 0}, 20, count);
		Spring::stop(node);
	});
	runOut("destroyed", [&] {
		Spring::begin(node, {3, 0}, 20, count);
		AlphaTween::begin(node, 0.1, 0, count);
		frames(1);
		node.destroy();
	});
}

TEST_F(MotionTest, ASpringApproachesByItsStrengthAndEndsExactlyOnItsTarget) {
	Spring::begin(node, {100, 50}, 10, count);
	frames(3);
	EXPECT_NEAR(node.position().x, 100 * (1 - std::exp(-1.f)), 0.01);
	frames(60);
	EXPECT_EQ(node.position(), Vec3(100, 50));
	EXPECT_EQ(ends, 1);
	EXPECT_FALSE(Spring::isRunning(node));
}

TEST_F(MotionTest, AnEndMayBeginTheNextMotion) {
	const Action again{&listener, "again", [&](Node& moved) {
						   if (++ends < 3) PositionTween::begin(moved, 0.1, {float(ends), 0}, count);
					   }};
	PositionTween::begin(node, 0.1, {9, 0}, again);
	frames(20);
	EXPECT_EQ(ends, 2);
	EXPECT_EQ(node.position(), Vec3(1, 0));
}

TEST_F(MotionTest, ADescribedTweenStaysAndCanBePlayedBackAndForth) {
	auto& tween = node.add<AlphaTween>();
	tween.from = 0;
	tween.duration = 0.2f;
	tween.delay = 0.1f;
	tween.end.add(count);
	frames(1);
	EXPECT_EQ(node.get<Widget>(), nullptr); // still in its delay
	frames(9);
	EXPECT_EQ(node.get<Widget>()->alpha(), 1);
	tween.play(false);
	frames(7);
	EXPECT_EQ(node.get<Widget>()->alpha(), 0);
	EXPECT_EQ(ends, 2);
	tween.repeat = Tween::Repeat::PingPong;
	tween.play();
	float most = 0;
	for (int i = 0; i < 30; ++i) {
		frames(1);
		most = std::max(most, node.get<Widget>()->alpha());
	}
	EXPECT_EQ(most, 1);
	EXPECT_TRUE(tween.playing);
}

TEST_F(MotionTest, EveryCurveBeginsAndEndsWhereItShould) {
	auto& tween = node.add<PositionTween>();
	tween.to = {1, 0};
	for (const auto ease : {Tween::Ease::Linear, Tween::Ease::In, Tween::Ease::Out, Tween::Ease::InOut,
			 Tween::Ease::Bounce, Tween::Ease::Back}) {
		tween.ease = ease;
		tween.show(0);
		EXPECT_NEAR(node.position().x, 0, 1e-3) << int(ease);
		for (float part = 0; part < 1; part += 0.01f) { // without a jump
			const float before = node.position().x;
			tween.show(part + 0.01f);
			EXPECT_NEAR(node.position().x, before, 0.06) << int(ease) << " at " << part;
		}
		EXPECT_NEAR(node.position().x, 1, 1e-3) << int(ease);
	}
}

struct AnimationTest : MotionTest {
	LayoutAnimation& animation = node.add<LayoutAnimation>();
	PositionTween& first = Node::create("first", &node).add<PositionTween>();
	PositionTween& second = Node::create("second", &node).add<PositionTween>();
	std::string story;

	AnimationTest() {
		first.to = {10, 0};
		first.duration = 0.2f;
		second.to = {20, 0};
		second.duration = 0.2f;
		second.delay = 0.3f;
		animation.end.add({&listener, "end", [this](Node&) { story += "end "; }});
		for (const float time : {0.4f, 0.1f})
			animation.moments.push_back(
				{time, {&listener, "moment", [this, time](Node&) { story += time > 0.2f ? "late " : "early "; }}});
	}
};

TEST_F(AnimationTest, ALayoutAnimationStandsStillUntilItIsSwitchedOnAndEndsAfterItsLastTween) {
	frames(30);
	EXPECT_EQ(first.node().position(), Vec3());
	EXPECT_EQ(story, "");
	for (const char* expected : {"early late end ", "early late end early late end "}) {
		animation.play();
		frames(10);
		EXPECT_FALSE(animation.hasPlayed());
		frames(10);
		EXPECT_TRUE(animation.hasPlayed());
		EXPECT_EQ(story, expected);
		EXPECT_EQ(second.node().position(), Vec3(20, 0));
	}
}

TEST_F(AnimationTest, ASkippedOneShowsItsEndAtOnceAndStillTells) {
	animation.skip = true;
	animation.play();
	EXPECT_EQ(second.node().position(), Vec3(20, 0));
	EXPECT_EQ(story, "");
	frames(1);
	EXPECT_EQ(story, "early late end ");
}

} // namespace
