#include "engine/layout/Layout.h"
#include "engine/core/Stage.h"
#include "engine/layout/Binding.h"
#include "engine/widgets/Arrange.h"
#include "engine/widgets/Button.h"
#include "engine/widgets/Label.h"
#include "engine/widgets/Motion.h"
#include "engine/widgets/Progress.h"

#include <gtest/gtest.h>

using namespace engine;

namespace {

struct ShopBase : Component {
	BIND(ShopBase, title)
	HANDLERS(ShopBase, clickClose)
	void clickClose() { closed = true; }
	Ref<Label> title;
	bool closed = false;
};

struct Shop : ShopBase {
	BIND(Shop, list, prices, buy, box, price, rate, open, place, color, far)
	HANDLERS(Shop, clickBuy, dragged)
	void clickBuy(Node& button) { bought = button.name(); }
	void dragged(const Pointer& pointer) { way = pointer.total; }

	void onCreate() override { titleAtCreation = title ? title->text() : ""; }
	void onStart() override { started = true; }

	Ref<Grid> list;
	std::vector<Ref<Label>> prices;
	Ref<Button> buy;
	Ref<Node> box;
	int price = 0;
	float rate = 0;
	bool open = false;
	Vec2 place;
	Color color;
	Ref<Label> far;
	std::string bought, titleAtCreation;
	Vec2 way;
	bool started = false;
};

struct Goods : Component {
	BIND(Goods, icon, count)
	Ref<Sprite> icon;
	int count = 0;
};

struct LayoutTest : testing::Test {
	Stage stage;
	static std::string mistakesOf(const std::string& xml) {
		Layout::add("Prefabs/tested", xml);
		try {
			Layout::create("Prefabs/tested");
		} catch (const LayoutError& error) {
			return error.what();
		}
		return "";
	}
};

TEST_F(LayoutTest, MembersAreWiredBeforeTheFirstHookAndStartComesLater) {
	Layout::add("Prefabs/shop", R"(
		<view class="Shop" price="12" rate="0.5" open="true" place="3 4" color="#FF0000" far="footnote">
			<label id="title" text="Shop"/>
			<node id="box">
				<label id="prices" text="1"/>
				<label id="prices" text="2"/>
			</node>
			<grid id="list">
				<node class="Goods" count="7"><sprite id="icon"/></node>
			</grid>
			<button id="buy" name="buyButton" text="Buy"/>
			<label name="footnote" text="no refunds"/>
		</view>)");
	Shop& shop = Layout::create<Shop>("Prefabs/shop");
	EXPECT_EQ(shop.titleAtCreation, "Shop");
	EXPECT_FALSE(shop.started);
	EXPECT_EQ(shop.price, 12);
	EXPECT_EQ(shop.rate, 0.5f);
	EXPECT_TRUE(shop.open);
	EXPECT_EQ(shop.place, (Vec2{3, 4}));
	EXPECT_EQ(shop.color, Color::hex(0xFF0000));
	ASSERT_EQ(shop.prices.size(), 2u);
	EXPECT_EQ(shop.prices[1]->text(), "2");
	EXPECT_EQ(shop.box->name(), "box");
	EXPECT_EQ(shop.buy->name(), "buyButton");
	EXPECT_EQ(shop.buy->node().getBelow<Label>()->text(), "Buy");
	EXPECT_EQ(shop.far->text(), "no refunds");
	const Goods* goods = shop.list->node().getBelow<Goods>();
	EXPECT_EQ(goods->count, 7);
	EXPECT_TRUE(goods->icon);
	stage.frame();
	EXPECT_TRUE(shop.started);
}

TEST_F(LayoutTest, AnOperationBelongsToTheNearestClassThatHasIt) {
	Layout::add("Prefabs/shop", R"(
		<view class="Shop">
			<node class="Goods"><button name="first" click="clickBuy" drag="dragged"/></node>
			<sprite name="second" click="clickClose"/>
		</view>)");
	Shop& shop = Layout::create<Shop>("Prefabs/shop");
	Node* first = shop.node().findBelow("first");
	first->get<TouchArea>()->click(*first);
	EXPECT_EQ(shop.bought, "first");
	first->get<TouchArea>()->drag({0, {}, {}, {5, 6}});
	EXPECT_EQ(shop.way, (Vec2{5, 6}));
	Node* second = shop.node().findBelow("second");
	second->get<TouchArea>()->click(*second);
	EXPECT_TRUE(shop.closed);
}

TEST_F(LayoutTest, EveryMistakeIsToldWithFileLineAndName) {
	const struct {
		const char* xml;
		const char* message;
	} cases[] = {
		{"<view>\n<lable/></view>", "Prefabs/tested.xml:2: there is no element <lable>"},
		{"<view\n>", "Prefabs/tested.xml:"},
		{"<view class='Shpo'/>", "tested.xml:1: there is no class Shpo"},
		{"<view class='Shop'>\n\n<label id='titel'/></view>", "tested.xml:3: no class has a member titel"},
		{"<view class='Shop'><sprite id='title'/></view>", "is not what ShopBase::title points to"},
		{"<view class='Shop'><label id='title'/><label id='title'/></view>", "ShopBase::title has its element already"},
		{"<view class='Shop'><button click='clickBye'/></view>", "click: no class has the operation clickBye"},
		{"<view class='Shop'><button click='dragged'/></view>", "dragged wants a pointer"},
		{"<view class='Shop' price='much'/>", "price=\"much\" is not a number"},
		{"<view class='Shop' far='nowhere'/>", "far: no element is called nowhere"},
		{"<view><template name='row'><touch click='go'/></template></view>", "no class has the operation go"},
		{"<label font='big'/>", "font=\"big\" is not a number"},
		{"<label at='1'/>", "at=\"1\" makes no sense"},
		{"<label fit='tight'/>", "fit=\"tight\" is not one of free, shrink, wrap, cut"},
		{"<label sprite='panel'/>", "<label> has no attribute sprite"},
		{"<sprite sprite='pannel'/>", "sprite=\"pannel\" is not the name of a sprite"},
		{"<view><include file='Prefabs/none'/></view>", "There is no layout Prefabs/none.xml"},
		{"<view><include file='Prefabs/tested'/></view>", "Prefabs/tested includes itself"},
	};
	for (const auto& [xml, message] : cases) {
		EXPECT_NE(mistakesOf(xml).find(message), std::string::npos) << xml << "\n" << mistakesOf(xml);
		EXPECT_EQ(stage.root().childCount(), 0u);
	}
	EXPECT_THROW(Layout::create("Prefabs/none"), LayoutError);
}

TEST_F(LayoutTest, CheckTellsWhatNothingWires) {
	Layout::add("Prefabs/goods", "<node>\n<node class='Goods'/></node>");
	EXPECT_EQ(
		Layout::check("Prefabs/goods"), std::vector<std::string>{"Prefabs/goods.xml:2: no element wires Goods::icon"});
}

TEST_F(LayoutTest, CheckTellsWhatIsTooSmallWhereItIsUsed) {
	Layout::add("Prefabs/piece", "<node><label font='20'/><touch size='90 70' class='Shop' click='clickBuy'/></node>");
	Layout::add("Prefabs/row", "<node>\n<node scale='0.8'><include file='Prefabs/piece'/></node></node>");
	const auto tooSmall = [](const char* layout) {
		auto mistakes = Layout::check(layout);
		std::erase_if(mistakes, [](const std::string& one) { return one.find("wires") != std::string::npos; });
		return mistakes;
	};
	EXPECT_EQ(tooSmall("Prefabs/piece"), std::vector<std::string>());
	EXPECT_EQ(tooSmall("Prefabs/row"),
		(std::vector<std::string>{
			"Prefabs/piece.xml:1: a text that is 16 high in Prefabs/row.xml, less than 18",
			"Prefabs/piece.xml:1: a button that is 56 high in Prefabs/row.xml, less than 64",
		}));
}

TEST_F(LayoutTest, AnIncludedPieceIsWiredAndChangedWhereItIsUsed) {
	Layout::add("Prefabs/piece", "<node><label id='title' text='one'/><label id='unknownHere'/></node>");
	Layout::add("Prefabs/shop", "<view class='Shop'><include file='Prefabs/piece' id='box' at='5 6'/></view>");
	Shop& shop = Layout::create<Shop>("Prefabs/shop");
	EXPECT_EQ(shop.title->text(), "one");
	EXPECT_EQ(shop.box->position(), Vec3(5, 6));
}

TEST_F(LayoutTest, ATemplateIsMadeOnDemand) {
	Layout::add(
		"Prefabs/shop", "<view><template name='row'><label text='a row'/></template><node name='list'/></view>");
	Node& view = Layout::create("Prefabs/shop");
	EXPECT_EQ(view.childCount(), 1u);
	EXPECT_EQ(Layout::create<Label>("Prefabs/shop#row", view.child(0)).text(), "a row");
	EXPECT_THROW(Layout::create("Prefabs/shop#line"), LayoutError);
}

TEST_F(LayoutTest, AnchorsAndInsetsFollowWhatIsAround) {
	Layout::add("Prefabs/shop", R"(
		<view name="view">
			<sprite name="corner" anchor="top right" at="-10 -20"/>
			<node at="7 0">
				<sprite name="bottom" anchor="bottom"/>
				<panel size="200 100"><sprite name="inner" inset="10 5"/><sprite name="edge" anchor="left"/></panel>
			</node>
		</view>)");
	Node& view = Layout::create("Prefabs/shop");
	const Vec2 size = view.get<Widget>()->size();
	EXPECT_EQ(size.y, 768);
	EXPECT_NEAR(size.x, 1366, 1);
	EXPECT_EQ(view.findBelow("corner")->position(), Vec3(size.x / 2 - 10, 364));
	EXPECT_EQ(view.findBelow("bottom")->worldPosition(), Vec3(0, -384));
	EXPECT_EQ(view.findBelow("inner")->get<Widget>()->size(), (Vec2{180, 90}));
	EXPECT_EQ(view.findBelow("edge")->position(), Vec3(-100, 0));
}

TEST_F(LayoutTest, WhatStandsOnARaisedButtonIsPlacedOnItsFace) {
	Layout::add("Prefabs/shop", R"(
		<view>
			<button sprite="yellow_btn_bg" size="200 70" text="Buy"><sprite at="50 0"/></button>
			<button sprite="panel" size="200 70" text="Buy"/>
		</view>)");
	Node& view = Layout::create("Prefabs/shop");
	EXPECT_EQ(view.child(0)->child(0)->position(), Vec3(0, 4));
	EXPECT_EQ(view.child(0)->child(1)->position(), Vec3(50, 4));
	EXPECT_EQ(view.child(1)->child(0)->position(), Vec3());
}

TEST_F(LayoutTest, AKeyNamesAnInterfaceText) {
	Layout::add("Prefabs/shop", "<view><label key='match.title'/><button key='activity.qiutan'/></view>");
	Node& view = Layout::create("Prefabs/shop");
	EXPECT_EQ(view.child(0)->get<Label>()->text(), "Matches");
	EXPECT_EQ(view.child(1)->getBelow<Label>()->text(), "Soul shop");
}

TEST_F(LayoutTest, ATweenBelongsToTheElementAroundItAndTellsItsEnd) {
	Layout::add("Prefabs/shop", R"(
		<view class="Shop">
			<sprite><positionTween from="0 0" to="30 0" duration="0.1" end="clickClose"/></sprite>
		</view>)");
	Shop& shop = Layout::create<Shop>("Prefabs/shop");
	for (int i = 0; i < 5; ++i) stage.frame();
	EXPECT_EQ(shop.node().child(0)->position(), Vec3(30, 0));
	EXPECT_TRUE(shop.closed);
}

TEST_F(LayoutTest, AnAnimationPlaysItsTweensAndCallsOperationsOnTheWay) {
	Layout::add("Prefabs/shop", R"(
		<view class="Shop">
			<animation id="box" moment="0.1:clickBuy" end="clickClose">
				<sprite><positionTween from="0 0" to="30 0" duration="0.2"/></sprite>
			</animation>
		</view>)");
	Shop& shop = Layout::create<Shop>("Prefabs/shop");
	const auto frames = [&](int count) {
		for (int i = 0; i < count; ++i) stage.frame();
	};
	frames(10);
	EXPECT_EQ(shop.box->child(0)->position(), Vec3());
	shop.box->get<LayoutAnimation>()->play();
	frames(4);
	EXPECT_EQ(shop.bought, "box");
	EXPECT_FALSE(shop.closed);
	frames(4);
	EXPECT_TRUE(shop.closed);
	EXPECT_EQ(shop.box->child(0)->position(), Vec3(30, 0));
}

} // namespace
