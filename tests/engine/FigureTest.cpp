#include "engine/skeleton/Figure.h"
#include "engine/core/Log.h"
#include "engine/core/Resources.h"
#include "engine/core/Stage.h"
#include "engine/core/Text.h"
#include "engine/graphics/Sprites.h"
#include "engine/json/Json.h"
#include "engine/skeleton/Skeleton.h"
#include "engine/storage/Sheet.h"

#include <gtest/gtest.h>

#include <chrono>

using namespace engine;

namespace {

// Writes down what is drawn: the middle of each quad.
struct Sheet : Canvas {
	std::vector<Vec2> places;
	std::vector<Color> colors;
	void triangles(const Texture*, std::span<const Vertex> corners, std::span<const int>) override {
		Vec2 sum;
		for (const Vertex& corner : corners) sum += corner.position;
		places.push_back(sum / float(corners.size()));
		colors.push_back(corners.front().color);
	}
	void pushClip(Rect) override {}
	void popClip() override {}
};

struct FigureTest : testing::Test {
	Stage stage;
	SkeletonRef data = std::make_shared<SkeletonData>("puppet");
	Figure& figure = Node::create("figure").add<Figure>();
	std::string ends;

	FigureTest() {
		data->add(JsonValue::parse(R"({
			"bones": {"hip": {"at": [0, 10]}, "arm": {"on": "hip", "at": [5, 0]}, "hand": {"on": "arm", "at": [10, 0]}},
			"slots": {"body": {"on": "hip", "show": "white"}, "fist": {"on": "hand"}},
			"animations": {
				"wave": {"length": 0.5, "arm": {"turn": [[0, 0, "line"], [0.5, 90]]}},
				"run": {"cycle": 1, "hip": {"move": [[0, 0, 0, "line"], [0.5, 0, 8, "line"]]}},
				"crouch": {"length": 0.2, "hip": {"move": [[0, 0, -6]]}, "body": {"color": [[0, "#FF0000"]]}}
			}})"));
		figure.setSkeleton(data);
		listen();
	}
	void listen() {
		figure.end.add({&figure, "ends", [this](Figure& from, int track) {
							ends += std::to_string(track) +
								(from.playing(track).empty() ? "" : ">" + from.playing(track)) + " ";
						}});
	}
	void frames(int number) {
		for (int i = 0; i < number; ++i) stage.frame();
	}
};

TEST_F(FigureTest, ANewFigurePlaysNothingAndStandsInItsSetupPose) {
	frames(3);
	EXPECT_EQ(figure.playing(), "");
	EXPECT_EQ(figure.bone("hand"), Vec2(15, 10));
	EXPECT_EQ(ends, "");
}

TEST_F(FigureTest, EachEntryEndsOnceWithANotice) {
	const struct {
		const char* how;
		std::function<void()> begin;
		int frames;
		const char* expected;
	} cases[] = {
		{"played through", [&] { figure.set(0, "wave", false); }, 14, ""},
		{"played through", [&] { figure.set(0, "wave", false); }, 40, "0 "},
		{"a looping one alone", [&] { figure.set(0, "run", true); }, 100, ""},
		{"taken over", [&] { figure.set(0, "wave", false), figure.queue(0, "run", true); }, 40, "0>run "},
		{"a looping one taken over", [&] { figure.set(0, "run", true), figure.queue(0, "wave", false); }, 29, ""},
		{"a looping one taken over", [&] { figure.set(0, "run", true), figure.queue(0, "wave", false); }, 31,
			"0>wave "},
		{"queued on an empty track", [&] { figure.queue(2, "wave", false); }, 15, "2 "},
		{"with a delay", [&] { figure.queue(2, "wave", false, 0.5f); }, 29, ""},
		{"three in a row",
			[&] {
				for (int i = 0; i < 3; ++i) figure.queue(1, "wave", false);
			},
			60, "1>wave 1>wave 1 "},
		{"an unknown one", [&] { figure.set(0, "flight", false); }, 14, ""},
		{"an unknown one", [&] { figure.set(0, "flight", false); }, 16, "0 "},
		{"an empty name", [&] { figure.set(0, "", false), figure.queue(0, "", false); }, 40, ""},
	};
	for (const auto& each : cases) {
		figure.reset();
		listen();
		ends.clear();
		each.begin();
		frames(each.frames);
		EXPECT_EQ(ends, each.expected) << each.how << " after " << each.frames << " frames";
	}
}

TEST_F(FigureTest, ALoopingOneStillMovesAfterWeeks) {
	figure.set(0, "run", true);
	figure.speed = 1e6f;
	frames(60);
	figure.speed = 1;
	const Vec2 before = figure.bone("hip");
	frames(5);
	EXPECT_GT((figure.bone("hip") - before).length(), 1);
}

TEST_F(FigureTest, ALoopIsSeenAtItsOwnPaceAndGivesWayAsEver) {
	figure.setLead(0.1f);
	EXPECT_EQ(figure.bone("hip").y, 10);
	figure.set(0, "run", true);
	figure.pace = 2;
	frames(5);
	EXPECT_NEAR(figure.bone("hip").y, 10 + 16 * (0.1f + 2 * 5 / 30.f), 0.01f);
	figure.set(0, "run", true);
	figure.pace = -1;
	figure.queue(0, "wave", false);
	frames(5);
	EXPECT_NEAR(figure.bone("hip").y, 10 + 16 * (0.1f + 5 / 30.f), 0.01f) << "set again, it has gone on";
	frames(24);
	EXPECT_EQ(figure.playing(), "run");
	frames(1);
	EXPECT_EQ(figure.playing(), "wave");
}

TEST_F(FigureTest, AReplacedOrClearedEntryTellsInsideTheCall) {
	figure.set(0, "run", true);
	figure.queue(0, "wave", false);
	figure.set(0, "crouch", false);
	EXPECT_EQ(ends, "0>crouch ");
	figure.set(3, "run", true);
	figure.clear(3);
	EXPECT_EQ(ends, "0>crouch 3 ");
	figure.clearAll();
	figure.clearAll();
	EXPECT_EQ(ends, "0>crouch 3 0 ");
}

TEST_F(FigureTest, ResetAndDestructionGiveNoNotice) {
	figure.set(0, "wave", false);
	figure.reset();
	EXPECT_TRUE(figure.end.empty());
	listen();
	frames(30);
	figure.set(0, "wave", false);
	figure.destroy();
	frames(30);
	EXPECT_EQ(ends, "");
}

TEST_F(FigureTest, AHiddenFigureStandsStill) {
	figure.set(0, "wave", false);
	figure.setActive(false);
	frames(40);
	EXPECT_EQ(ends, "");
	figure.setActive(true);
	frames(15);
	EXPECT_EQ(ends, "0 ");
}

TEST_F(FigureTest, AListenerMayDoAnythingFromInsideTheNotice) {
	Component& owner = Node::create("owner").add<Widget>();
	const auto when = [&](const char* what, std::function<void()> act) {
		figure.reset();
		const Handler<Figure&, int> once{&owner, what, [&, act, what](Figure&, int) {
											 figure.end.remove({&owner, what, {}});
											 act();
										 }};
		figure.end.add(once);
		figure.set(0, "wave", false);
		figure.set(1, "wave", false);
		frames(16);
	};
	when("sets", [&] { figure.set(0, "run", true); });
	EXPECT_EQ(figure.playing(0), "run");
	EXPECT_EQ(figure.playing(1), "");
	when("queues on a new track", [&] { figure.queue(9, "run", true); });
	EXPECT_EQ(figure.playing(9), "run");
	when("resets", [&] { figure.reset(); });
	EXPECT_EQ(figure.playing(1), "");
	when("destroys", [&] { figure.destroy(); });
	EXPECT_TRUE(stage.findByName("figure") == nullptr);
}

TEST_F(FigureTest, AHigherTrackCoversALowerOneUntilItEnds) {
	figure.set(0, "run", true);
	figure.set(4, "crouch", false);
	frames(5);
	EXPECT_NEAR(figure.bone("hip").y, 4, 1e-3);
	frames(10);
	EXPECT_NEAR(figure.bone("hip").y, 10 + 8, 1e-3);
}

TEST_F(FigureTest, AFigureKeepsItsLastPoseWhenNothingPlaysAnyMore) {
	figure.set(0, "wave", false);
	frames(40);
	EXPECT_NEAR(figure.bone("hand").x, 5, 1e-3);
	EXPECT_NEAR(figure.bone("hand").y, 20, 1e-3);
	figure.flipped = true;
	EXPECT_NEAR(figure.bone("hand").x, -5, 1e-3);
	figure.set(0, "run", true);
	frames(30);
	EXPECT_NEAR(figure.bone("hand").x, -15, 1e-3);
}

TEST_F(FigureTest, SpeedMakesTimePassFaster) {
	figure.speed = 3;
	figure.set(0, "wave", false);
	frames(5);
	EXPECT_EQ(ends, "0 ");
}

TEST_F(FigureTest, SkinsAreMadeWhileTheGameRunsAndSharedByAll) {
	const auto drawn = [&](Figure& each) {
		Sheet sheet;
		each.draw(sheet, {});
		return sheet.places.size();
	};
	EXPECT_EQ(drawn(figure), 1u); // the fist only shows what a skin gives it
	Figure::addSkin(*data, "skin_0_7", {{"fist", "white"}, {"nowhere", "white"}});
	figure.set(0, "run", true);
	figure.setSkin("skin_0_7");
	EXPECT_EQ(drawn(figure), 2u);
	EXPECT_EQ(figure.playing(), "run");
	Figure::removeSkins(*data, "skin_0_");
	EXPECT_FALSE(Figure::hasSkin(*data, "skin_0_7"));
	EXPECT_EQ(drawn(figure), 2u);
}

TEST_F(FigureTest, ItIsDrawnWhereItsNodeStandsInItsColours) {
	figure.node().setPosition({100, 50});
	figure.node().setScale(2);
	figure.set(0, "crouch", false);
	Sheet sheet;
	figure.draw(sheet, {1, 1, 1, 0.5f});
	ASSERT_EQ(sheet.places.size(), 1u);
	EXPECT_EQ(sheet.places[0], Vec2(100, 58));
	EXPECT_EQ(sheet.colors[0], Color(1, 0, 0, 0.5f));
}

TEST_F(FigureTest, ALayoutMayNameTheSkeletonLast) {
	LogCapture log;
	Figure& other = Node::create("other").add<Figure>();
	Figure::addSkin(*data, "red", {{"fist", "white"}});
	other.setSkin("red");
	other.set(0, "run", true);
	other.setSkeleton(data);
	EXPECT_EQ(other.skin(), "red");
	frames(15);
	EXPECT_NEAR(other.bone("hip").y, 18, 1e-3);
	EXPECT_TRUE(log.lines().empty());
}

TEST_F(FigureTest, UnknownNamesAreLoggedOnce) {
	LogCapture log;
	const SkeletonRef none = Figure::load("nobody");
	figure.setSkeleton(none);
	for (int i = 0; i < 3; ++i) {
		figure.set(0, "flight", false);
		figure.setSkeleton(Figure::load("nobody"));
	}
	EXPECT_EQ(figure.duration("flight"), 0.5f);
	EXPECT_EQ(log.lines().size(), 2u);
	EXPECT_TRUE(log.contains("flight"));
}

TEST_F(FigureTest, AMistakeInAFileNamesItsPlace) {
	for (const auto& [text, part] :
		{std::pair(R"({"bones": {"a": {"on": "b"}}})", "\"b\""), {R"({"animations": {"run": {"cycle": 0}}})", "run"},
			{R"({"animations": {"run": {"cycle": 1, "leg": {"turn": [[0, 1]]}}}})", "run.leg.turn"},
			{R"({"bones": {"leg": {}}, "animations": {"run": {"cycle": 1, "leg": {"turn": [[1, 1], [0, 1]]}}}})",
				"order"}})
		try {
			SkeletonData("x").add(JsonValue::parse(text));
			ADD_FAILURE() << text;
		} catch (const SkeletonError& error) {
			EXPECT_NE(std::string(error.what()).find(part), std::string::npos) << error.what();
		}
}

TEST_F(FigureTest, EverySkeletonOfTheGameIsSoundAndItsPicturesExist) {
	for (const std::string& file : Resources::list("animation")) {
		if (!file.ends_with(".json")) continue;
		const std::string name = file.substr(10, file.size() - 15);
		SkeletonRef skeleton;
		ASSERT_NO_THROW(skeleton = SkeletonData::read(name));
		for (const std::string& sprite : skeleton->sprites())
			EXPECT_TRUE(Sprites::exists(sprite)) << name << ": " << sprite;
	}
}

TEST_F(FigureTest, EveryAliasLeadsToAnAnimation) {
	const auto mistakes = engine::Sheet::each("animation/aliases.csv", [](const engine::Sheet::Line& line) {
		const std::string& skeleton = line["skeleton"];
		EXPECT_TRUE(Figure::load(skeleton == "*" ? "effects" : skeleton)->hasClip(line["base"]))
			<< line.row.place.says(line["base"]);
	});
	EXPECT_TRUE(mistakes.empty());
	const SkeletonRef ball = Figure::load("qiu");
	EXPECT_TRUE(ball->hasClip("texiao_menghushemen_1_2_1"));
	EXPECT_FALSE(ball->hasClip("texiao_"));
}

} // namespace
