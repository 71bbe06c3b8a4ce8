#include "game/app/display/Amount.h"
#include "game/app/widgets/AmountPicker.h"
#include "game/app/widgets/Countdown.h"
#include "game/app/widgets/Price.h"
#include "game/app/widgets/TabBar.h"
#include "game/data/player/UserDao.h"

#include "Fingers.h"
#include "Shell.h"

#include "engine/core/Clock.h"

#include <gtest/gtest.h>

namespace {

using fingers::frames;

struct WidgetsTest : testing::Test {
	engine::Stage stage;
};

TEST(AmountTest, LongOnesAreShortAndNeverTooLarge) {
	for (const auto& [amount, text] : std::initializer_list<std::pair<std::int64_t, const char*>>{{0, "0"},
			 {99'999'999, "99999999"}, {100'000'000, "100.0M"}, {999'999'999, "999.9M"}, {123'456'789'012, "123.4B"}})
		EXPECT_EQ(shortAmount(amount), text);
}

TEST_F(WidgetsTest, ACountdownEndsOnce) {
	for (const auto& [seconds, text] : std::initializer_list<std::pair<double, const char*>>{{0, "00:00"},
			 {59.2, "01:00"}, {3599, "59:59"}, {3600, "01:00:00"}, {2 * 86400 + 11 * 3600 + 300, "2 d 11:05"}})
		EXPECT_EQ(Countdown::textOf(seconds), text);
	engine::Clock::stop({2030, 3, 4});
	auto& countdown = Node::create("countdown").add<Countdown>();
	int ends = 0;
	countdown.ended.add({&countdown, "count", [&](Node&) { ++ends; }});
	countdown.count(-1);
	frames(3);
	EXPECT_EQ(ends, 0) << "it was over before it began";
	countdown.count(1);
	EXPECT_EQ(countdown.text(), "00:01");
	frames(90);
	EXPECT_EQ(ends, 1);
	EXPECT_EQ(countdown.text(), "00:00");
}

TEST_F(WidgetsTest, AnAmountStaysInItsRange) {
	auto& picker = Layout::create<AmountPicker>("Prefabs/common/amountPicker");
	int changes = 0;
	picker.change.add({&picker, "count", [&](Node&) { ++changes; }});
	picker.setRange(1, 250);
	EXPECT_EQ(changes, 0);
	Button& plus = *picker.node().find("plus")->get<Button>();
	plus.press(plus.node());
	EXPECT_EQ(picker.amount(), 2) << "one at once";
	frames(15 + 3 * 10);
	EXPECT_EQ(picker.amount(), 13) << "then ten a second";
	frames(30 * 24);
	EXPECT_EQ(picker.amount(), 250);
	EXPECT_FALSE(plus.isUsable());
	plus.release(plus.node());
	picker.setRange(0, 7);
	EXPECT_EQ(picker.amount(), 7);
	picker.setRange(0, -3);
	EXPECT_EQ(picker.amount(), 0) << "there is nothing to choose";
}

class PriceTest : public ShellTest {};

TEST_F(PriceTest, KnowsWhatThePlayerHasByNow) {
	auto& price = *Layout::create("Prefabs/common/price", &main.currentView()->node()).get<Price>();
	price.show("cashCoin", 50);
	User user;
	for (const std::int64_t cash : {50, 49, 50}) {
		user.cashCoin = cash;
		DaoManager::userDao->clear();
		DaoManager::userDao->insert(user);
		main.refreshTopWalletInfoController();
		EXPECT_EQ(price.isAffordable(), cash == 50);
	}
}

TEST_F(WidgetsTest, OneTabIsChosen) {
	auto& bar = Node::create("tabs").add<TabBar>();
	std::vector<int> chosen;
	bar.change.add({&bar, "note", [&](int tab) { chosen.push_back(tab); }});
	bar.setTabs({"Mail", "Friends", "News"});
	const auto tabs = bar.node().getAllBelow<Tab>();
	ASSERT_EQ(tabs.size(), 3u);
	tabs[2]->click(tabs[2]->node());
	tabs[2]->click(tabs[2]->node());
	bar.choose(7);
	EXPECT_EQ(chosen, std::vector<int>{2});
	EXPECT_EQ(tabs[0]->get<Sprite>()->sprite(), "tab_unselected");
	EXPECT_EQ(tabs[2]->get<Sprite>()->sprite(), "tab_selected");
	bar.setTabs({"Mail"});
	EXPECT_EQ(bar.chosen(), 0);
}

} // namespace
