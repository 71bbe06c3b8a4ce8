#include "engine/drive/Driver.h"
#include "engine/core/Clock.h"
#include "engine/core/Stage.h"
#include "engine/graphics/Screen.h"
#include "engine/input/Keys.h"
#include "engine/layout/Binding.h"
#include "engine/layout/Layout.h"
#include "engine/widgets/Button.h"
#include "engine/widgets/Label.h"
#include "engine/widgets/TextInput.h"

#include <gtest/gtest.h>

using namespace engine;

namespace {

// Writes down what the player does.
struct Desk : Component {
	std::string story;
	void click(Node& node) { story += "click " + node.name() + " "; }
	void dragEnd(const Pointer& pointer) {
		story += "drag " + std::to_string(int(pointer.total.x)) + " " + std::to_string(int(pointer.total.y)) + " ";
	}
	void onUpdate() override {
		if (Keys::current().wentDown(Key::Escape)) story += "escape ";
	}
	HANDLERS(Desk, click, dragEnd)
};

struct DriverTest : testing::Test {
	Stage stage;
	Screen screen{stage, {}};
	Driver driver;

	void show(const std::string& name, const std::string& xml) {
		Layout::add(name, xml);
		Layout::create(name);
		driver.step();
	}
	std::string story() { return std::exchange(stage.findByName("desk")->get<Desk>()->story, ""); }

	DriverTest() {
		show("desk", R"(<layer class="Desk" name="desk" size="1366 768">
			<button name="buy" size="100 60" at="-300 0" click="click" text="Buy"/>
			<button name="sold" size="100 60" at="-300 200" click="click" usable="false"/>
			<button name="far" size="100 60" at="2000 0" click="click"/>
			<button name="away" hidden="true" size="100 60"/>
			<node name="list" at="0 100">
				<touch name="cell" size="90 40" click="click" dragEnd="dragEnd"><label name="price" text="10"/></touch>
				<touch name="cell" size="90 40" at="0 -50" click="click"><label name="price" text="20"/></touch>
			</node>
			<input name="name" size="200 60" at="300 0"/>
		</layer>)");
	}
};

TEST_F(DriverTest, ATapClicksWhatAPlayerWouldHit) {
	EXPECT_EQ(driver.run("tap buy"), "ok");
	EXPECT_EQ(driver.run("tap list/cell[2]"), "ok");
	EXPECT_EQ(driver.run("tap price"), "ok"); // the text on a cell
	EXPECT_EQ(driver.run("key escape"), "ok");
	EXPECT_EQ(story(), "click buy click cell click cell escape ");
}

TEST_F(DriverTest, ATapThatAPlayerCouldNotMakeTellsWhy) {
	for (const auto& [name, reason] : {std::pair("sold", "error: sold is disabled"), {"away", "error: away is hidden"},
			 {"far", "error: far lies outside the screen, at 2000 0"},
			 {"by", "error: there is no by; on show are buy, "}})
		EXPECT_TRUE(driver.run(std::string("tap ") + name).starts_with(reason))
			<< driver.run(std::string("tap ") + name);
	show("cover", R"(<layer name="cover"><touch name="veil" size="1366 768"/></layer>)");
	EXPECT_EQ(driver.run("tap buy"), "error: buy is covered by cover/veil");
	EXPECT_EQ(story(), "");
}

TEST_F(DriverTest, WhatLiesOnTopIsMeantFirst) {
	show("dialog", R"(<layer name="dialog"><label name="price" text="99"/></layer>)");
	EXPECT_EQ(driver.run("text price"), "99");
	EXPECT_EQ(driver.run("text list/cell[2]/price"), "20");
}

TEST_F(DriverTest, ADragMovesThePointerAllTheWay) {
	EXPECT_EQ(driver.run("drag cell 30 -45"), "ok");
	EXPECT_EQ(driver.run("drag cell to buy"), "ok");
	EXPECT_EQ(story(), "drag 30 -45 drag -300 -100 ");
}

TEST_F(DriverTest, TypingReplacesTheText) {
	EXPECT_EQ(driver.run("type name Ada Lovelace"), "ok");
	EXPECT_EQ(driver.run("type name \"Grace Höpper\""), "ok");
	EXPECT_EQ(driver.run("text name"), "Grace Höpper");
}

TEST_F(DriverTest, TheTreeTellsPathsThatFindTheirWidgetAgain) {
	const std::string tree = driver.run("tree list");
	EXPECT_TRUE(tree.starts_with("desk/list/cell[1] area 0 100 90 40\ndesk/list/cell[1]/price label \"10\" 0 100 "))
		<< tree;
	EXPECT_EQ(driver.run("text desk/list/cell[2]/price"), "20");
}

TEST_F(DriverTest, UntilStepsGameTimeAndGivesUp) {
	struct Late : Component {
		Routine arrive() {
			co_await seconds(2);
			get<Label>()->setText("Here I am");
		}
	};
	Node& price = *stage.findByName("price");
	Late& late = price.add<Late>();
	late.start(late.arrive());
	EXPECT_TRUE(driver.run("until \"Here I\" 1").starts_with("error: Here I did not come within 1 seconds"));
	EXPECT_EQ(driver.run("until \"Here I\""), "ok");
	EXPECT_EQ(driver.run("until #buy 0"), "ok");
}

TEST_F(DriverTest, AnswersCanBeExpectedAndKept) {
	EXPECT_EQ(driver.run("keep PRICE text list/cell[2]/price"), "20");
	EXPECT_EQ(driver.run("expect $PRICE text list/cell[2]/price"), "ok");
	EXPECT_EQ(driver.run("expect $PRICE text price"), "error: expected \"20\", got \"10\"");
	EXPECT_EQ(driver.run("expect \"error: sold is disabled\" tap sold"), "ok");
	EXPECT_TRUE(driver.run("jump").starts_with("error: there is no command \"jump\"; known are clock "));
	EXPECT_EQ(driver.run("step 1 2"), "error: \"2\" is more than step takes");
	const double before = Clock::realTime();
	EXPECT_EQ(driver.run("clock +3600"), "ok");
	EXPECT_GE(Clock::realTime(), before + 3600);
}

} // namespace
