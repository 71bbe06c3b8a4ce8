#include "Fingers.h"

#include "engine/core/Text.h"
#include "engine/graphics/Lettering.h"
#include "engine/input/DragItem.h"
#include "engine/input/Keys.h"
#include "engine/layout/Layout.h"
#include "engine/widgets/Arrange.h"
#include "engine/widgets/Button.h"
#include "engine/widgets/Progress.h"
#include "engine/widgets/Scroll.h"
#include "engine/widgets/TextInput.h"

#include <gtest/gtest.h>

#include <cmath>

using namespace engine;
using namespace fingers;

namespace {

struct ControlsTest : testing::Test {
	Stage stage;
	~ControlsTest() override { TextInput::unfocus(); }

	template <class T>
	static T& make(const std::string& xml) {
		Layout::add("Prefabs/control", xml);
		T& made = *Layout::create("Prefabs/control").getBelow<T>();
		frames(1);
		return made;
	}
	// Counts what a widget raises.
	static Action counter(Component& owner, int& count) {
		return {&owner, "count " + std::to_string(std::uintptr_t(&count)), [&count](Node&) { ++count; }};
	}
};

TEST_F(ControlsTest, AButtonShowsItsFourLooks) {
	Button& button = make<Button>("<button sprite='close' size='80 80'/>");
	Sprite& sprite = *button.get<Sprite>();
	down({0, 0});
	EXPECT_EQ(sprite.sprite(), "close_pressed");
	move({300, 0});
	EXPECT_EQ(sprite.sprite(), "close");
	move({0, 0});
	EXPECT_EQ(sprite.sprite(), "close_pressed");
	up({0, 0});
	EXPECT_EQ(sprite.sprite(), "close");
	button.hovered = "star";
	move({10, 0});
	EXPECT_EQ(sprite.sprite(), "star");
	move({500, 0});
	button.setUsable(false);
	EXPECT_EQ(sprite.sprite(), "close");
	EXPECT_TRUE(sprite.gray);
	button.setUsable(true);
	EXPECT_FALSE(sprite.gray);
	EXPECT_EQ(sprite.color, Color());
	sprite.setSprite("panel"); // by the game: the button's new normal look
	sprite.color = Color::hex(0x00FF00);
	down({0, 0});
	EXPECT_EQ(sprite.sprite(), "panel");
	EXPECT_LT(sprite.color.g, 1);
	up({0, 0});
	EXPECT_EQ(sprite.color, Color::hex(0x00FF00));
}

TEST_F(ControlsTest, ADisabledButtonStandsThereAndTakesNoClicks) {
	Button& button = make<Button>("<node><touch size='80 80'/><button size='80 80'/></node>");
	int clicks = 0, below = 0;
	button.click.add(counter(button, clicks));
	TouchArea& covered = *button.node().parent()->child(0)->get<TouchArea>();
	covered.click.add(counter(covered, below));
	tap({0, 0});
	button.setUsable(false);
	tap({0, 0});
	button.setUsable(true);
	down({0, 0});
	button.setUsable(false);
	up({0, 0});
	EXPECT_EQ(clicks, 1);
	EXPECT_EQ(below, 0);
}

TEST_F(ControlsTest, ALongPressTellsItsStartAndItsEndOnce) {
	Button& button = make<Button>("<button size='80 80'/>");
	int starts = 0, ends = 0;
	button.longPressStart.add(counter(button, starts));
	button.longPressEnd.add(counter(button, ends));
	down({0, 0});
	frames(10);
	up({0, 0});
	frames(20);
	EXPECT_EQ(starts + ends, 0);
	down({0, 0});
	frames(14);
	EXPECT_EQ(starts, 0);
	frames(50);
	EXPECT_EQ(starts, 1);
	EXPECT_EQ(ends, 0);
	up({0, 0});
	frames(50);
	EXPECT_EQ(starts, 1);
	EXPECT_EQ(ends, 1);
	// A quick second press doesn't inherit the time of the first.
	down({0, 0});
	frames(10);
	up({0, 0});
	down({0, 0});
	frames(8);
	EXPECT_EQ(starts, 1);
	up({0, 0});
}

TEST_F(ControlsTest, ASliderTellsRealChangesOnly) {
	Slider& slider = make<Slider>("<slider size='200 20' steps='5' value='0.5'/>");
	int changes = 0, ends = 0;
	slider.change.add(counter(slider, changes));
	slider.dragEnd.add(counter(slider, ends));
	EXPECT_EQ(slider.node().findBelow("bar")->get<Sprite>()->fillAmount, 0.5f);
	slider.setValue(0.5f);
	slider.setValue(0.55f);
	EXPECT_EQ(changes, 0);
	drag({{0, 0}, {20, 0}, {52, 0}, {55, 0}, {500, 0}});
	EXPECT_EQ(slider.value(), 1);
	EXPECT_EQ(changes, 2);
	EXPECT_EQ(ends, 1);
	EXPECT_EQ(slider.node().findBelow("thumb")->position(), Vec3(100, 0));
	slider.setValue(7);
	EXPECT_EQ(slider.value(), 1);
	slider.setValue(std::nanf(""));
	EXPECT_EQ(slider.value(), 0);
}

TEST_F(ControlsTest, AnInputTakesWhatItMay) {
	TextInput& input = make<TextInput>("<input size='300 60' hint='Name' limit='4'/>");
	Label& label = *input.node().getBelow<Label>();
	int changes = 0, submits = 0, losses = 0;
	input.change.add(counter(input, changes));
	input.submit.add(counter(input, submits));
	TextInput::anyLoss.add({&input, "losses", [&losses] { ++losses; }});
	EXPECT_EQ(label.text(), "Name");
	EXPECT_EQ(TextInput::focused(), nullptr);
	tap({0, 0});
	ASSERT_EQ(TextInput::focused(), &input);
	EXPECT_EQ(label.text(), "|");
	input.typed("é\r\nü\x01\uFE0F"); // a line break, and two characters without a shape
	EXPECT_EQ(losses, 0);
	input.typed("\U000F0000xyz"); // one that no font has
	EXPECT_EQ(losses, 1);
	EXPECT_EQ(input.text(), "é üx");
	EXPECT_EQ(changes, 2);
	input.typed("q");
	EXPECT_EQ(changes, 2);
	input.erase();
	EXPECT_EQ(input.text(), "é ü");
	input.secret = true;
	Keys::current().down(Key::Return);
	frames(1);
	EXPECT_EQ(submits, 1);
	EXPECT_EQ(label.text(), "•••");
	input.digits = true;
	input.setText("1a2\xff");
	EXPECT_EQ(input.text(), "12");
	tap({0, 0});
	tap({600, 300});
	EXPECT_FALSE(input.isFocused()) << "a touch elsewhere ends the writing";
}

TEST_F(ControlsTest, AnInputIsEditedAtItsCursor) {
	TextInput& input = make<TextInput>("<input size='300 60' text='Pórto'/>");
	const Label& label = *input.node().getBelow<Label>();
	input.focus();
	EXPECT_EQ(label.text(), "Pórto|");
	input.moveTo(0);
	input.typed("FC ");
	EXPECT_EQ(label.text(), "FC |Pórto");
	input.eraseNext();
	input.erase();
	EXPECT_EQ(input.text(), "FCórto");
	input.moveTo(99);
	input.erase();
	EXPECT_EQ(label.text(), "FCórt|");
	input.selectAll();
	input.typed("[-]");
	EXPECT_EQ(label.shownText(), "[-]|") << "what a player writes is no markup";
	input.composed("ni");
	EXPECT_EQ(label.shownText(), "[-]ni|") << "an input method isn't done yet";
	input.typed("你");
	EXPECT_EQ(input.text(), "[-]你");
}

TEST_F(ControlsTest, ALongTextIsSeenWhereItIsWritten) {
	TextInput& input = make<TextInput>("<input size='300 72'/>"); // high enough for two lines
	const Label& label = *input.node().getBelow<Label>();
	const std::string text = "A text that is far too long for the width that its field has";
	input.focus();
	input.setText(text);
	EXPECT_TRUE(label.shownText().ends_with("its field has|")) << label.shownText();
	input.moveTo(4);
	EXPECT_TRUE(label.shownText().starts_with("A te|xt"));

	const auto place = [&](std::size_t character) { // where it begins, while the cursor is after it
		return label.node().toWorld(Vec2(label.bounds().left + Lettering::width(substring(text, 0, character), 26), 0));
	};
	input.moveTo(12);
	tap(place(7));
	EXPECT_EQ(input.cursor(), 7u);
	TextInput::unfocus();
	tap(place(10));
	EXPECT_EQ(input.cursor(), 10u);
	input.moveTo(text.size());
	const std::string end = label.shownText();
	tap(place(5));
	EXPECT_EQ(replace(label.shownText(), "|", "").substr(0, 5), end.substr(0, 5)) << "it moved under the finger";
}

TEST_F(ControlsTest, AGridPlacesItsShownChildrenNowOrWithTheFrame) {
	Grid& grid = make<Grid>("<grid cell='100 50' perLine='2'><node/><node/><node/><node/></grid>");
	const auto places = [&] {
		std::vector<Vec2> all;
		for (const Node* child : grid.node().children()) all.emplace_back(child->position());
		return all;
	};
	EXPECT_EQ(places(), (std::vector<Vec2>{{50, -25}, {150, -25}, {50, -75}, {150, -75}}));
	grid.node().child(1)->setActive(false);
	frames(1);
	EXPECT_EQ(places()[2], (Vec2{150, -25}));
	grid.hiddenToo = grid.vertical = true;
	grid.pivot = {0.5f, 0.5f};
	grid.arrange();
	EXPECT_EQ(places(), (std::vector<Vec2>{{-50, 25}, {-50, -25}, {50, 25}, {50, -25}}));
	grid.node().child(0)->destroy();
	EXPECT_EQ(grid.node().child(0)->position(), Vec3(-50, -25));
	frames(1);
	EXPECT_EQ(grid.node().child(0)->position(), Vec3(-50, 25));
	grid.node().destroyChildren();
	grid.arrange();
}

TEST_F(ControlsTest, RowsColumnsAndTablesFollowTheSizesOfTheirChildren) {
	const auto places = [](const std::string& xml) {
		Node& table = make<Table>(xml).node();
		std::vector<Vec2> all;
		for (const Node* child : table.children()) all.emplace_back(child->position());
		return all;
	};
	const std::string children = "<touch size='100 20'/><touch size='40 40' scale='0.5'/>";
	const auto element = [&](const std::string& name, const std::string& attributes) {
		return "<" + name + " " + attributes + ">" + children + "</" + name + ">";
	};
	EXPECT_EQ(places(element("row", "gap='10'")), (std::vector<Vec2>{{-15, 0}, {55, 0}}));
	EXPECT_EQ(places(element("column", "gap='10'")), (std::vector<Vec2>{{0, 15}, {0, -15}}));
	EXPECT_EQ(places(element("table", "")), (std::vector<Vec2>{{50, -10}, {10, -30}}));
	EXPECT_EQ(
		places("<table columns='2' gap='2 3'><touch size='10 10'/><touch size='30 20'/><touch size='20 10'/></table>"),
		(std::vector<Vec2>{{5, -5}, {37, -10}, {10, -28}}));
	// An inner table is laid out before the one around it.
	EXPECT_EQ(places("<column><row><touch size='30 10'/><touch size='30 50'/></row><touch size='10 10'/></column>")[1],
		(Vec2{0, -25}));
}

TEST_F(ControlsTest, ARowMakesRoomWhenATextInItGrows) {
	Table& column =
		make<Table>("<column><row><label text='1'/><touch size='10 10'/></row><touch size='20 10'/></column>");
	Node& row = *column.node().child(0);
	const float before = row.child(1)->position().x;
	row.child(0)->get<Label>()->setText("1,000,000");
	frames(1);
	EXPECT_GT(row.child(1)->position().x, before + 20);
	const float lower = column.node().child(1)->position().y;
	row.child(0)->get<Label>()->setFontSize(80);
	frames(1);
	EXPECT_LT(column.node().child(1)->position().y, lower - 10);
}

struct DragItemTest : ControlsTest {
	DragItem* item = nullptr;
	Node* layer = nullptr;
	ScrollView* list = nullptr;
	int picked = 0, settled = 0;

	void SetUp() override {
		layer = &make<Layer>("<layer name='drags' at='5 5'/>").node();
		list = &make<ScrollView>(R"(
			<scroll size="200 200"><node><touch size="200 100" at="0 50"/><touch size="200 1000" at="0 -500"/></node></scroll>)");
		item = &list->node().child(0)->child(0)->add<DragItem>();
		item->layer = layer;
		item->picked.add(counter(*item, picked));
		item->settled.add(counter(*item, settled));
		frames(1);
	}
};

TEST_F(DragItemTest, InAListOnlyADragOutOfItPicksTheItemUp) {
	using Pull = DragItem::Pull;
	const struct {
		Pull pull;
		Vec2 way;
		bool drags;
	} cases[] = {
		{Pull::Left, {-30, 0}, true},
		{Pull::Left, {-30, 30}, true},
		{Pull::Left, {-30, 31}, false},
		{Pull::Left, {30, 0}, false},
		{Pull::Left, {0, 30}, false},
		{Pull::Sideways, {-30, 30}, true},
		{Pull::Sideways, {30, 0}, true},
		{Pull::Sideways, {30, 31}, false},
	};
	for (const auto& [pull, way, drags] : cases) {
		item->pull = pull;
		down({0, 50});
		move(Vec2{0, 50} + way);
		EXPECT_EQ(item->isDragged(), drags) << way.x << " " << way.y;
		EXPECT_EQ(list->isDragged(), !drags);
		up(Vec2{0, 50} + way);
		frames(60);
		list->resetPosition();
	}
	EXPECT_EQ(picked, 4);
	EXPECT_TRUE(item->begin()) << "the game may begin it without a movement";
}

TEST_F(DragItemTest, WhereAllOfTheListIsInSightEveryDragPicksTheItemUp) {
	item->node().parent()->child(1)->destroy();
	Node::create("sticks out of its cell", &item->node()).add<Widget>().setSize({200, 300});
	drag({{0, 50}, {0, 80}});
	EXPECT_EQ(picked, 1);
}

TEST_F(DragItemTest, ItKeepsItsPlaceOnTheScreenAndGoesBackUnlessItIsSentElsewhere) {
	Node& home = *item->node().parent();
	down({0, 50});
	move({-30, 50});
	EXPECT_EQ(item->node().parent(), layer);
	EXPECT_EQ(item->node().worldPosition(), Vec3(-30, 50));
	move({-200, -100});
	EXPECT_EQ(item->node().worldPosition(), Vec3(-200, -100));
	Node& slot = Node::create("slot");
	slot.setPosition({-100, -50});
	EXPECT_TRUE(item->covers(slot)) << "the left and the lower edge are inside";
	slot.setPosition({-300, -50});
	EXPECT_FALSE(item->covers(slot)) << "the right edge is outside";
	up({-200, -100});
	EXPECT_EQ(settled, 0);
	frames(60);
	EXPECT_EQ(settled, 1);
	EXPECT_EQ(item->node().parent(), &home);
	EXPECT_EQ(item->node().position(), Vec3(0, 50));

	down({0, 50});
	move({-200, -100});
	for (const bool shown : {false, true}) item->node().setActive(shown);
	frames(60);
	EXPECT_EQ(item->node().parent(), &home) << "hidden on its way";
	EXPECT_EQ(settled, 2);
	up({-200, -100});

	item->dropped.add(Action(item, "to the slot", [&](Node&) { item->goTo(slot, {}); }));
	drag({{0, 50}, {-200, 50}});
	frames(60);
	EXPECT_EQ(item->node().parent(), &slot);
	EXPECT_EQ(item->node().position(), Vec3());
	EXPECT_EQ(settled, 3);
}

} // namespace
