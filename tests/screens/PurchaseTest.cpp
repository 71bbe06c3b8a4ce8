#include "Shell.h"

#include "game/app/roles/PurchaseDialog.h"
#include "game/data/player/UserDao.h"

namespace {

constexpr int dailyTrainings = 5; // of the VIP level

// The dialog that sells trainings: the first three of a day cost 10 each, the others 20.
class Purchase : public ShellTest {
protected:
	void open(std::int64_t cash, std::int32_t bought) {
		User user;
		user.id = 1;
		user.level = 30;
		user.vipLevel = 3;
		user.cashCoin = cash;
		user.todayBuyTrainCount = bought;
		DaoManager::userDao->insert(user);
		ASSERT_TRUE(main.popView("popBuyView"));
		main.currentViewAs<PurchaseDialog>()->preinit4BuyTrainChance({});
	}
	Node& find(const std::string& name) { return *main.currentView()->node().findBelow(name); }
	std::string text(const std::string& name) { return find(name).get<Label>()->text(); }
	void press(const std::string& name, int times) {
		for (int i = 0; i < times; ++i) {
			find(name).get<Button>()->press(find(name));
			find(name).get<Button>()->release(find(name));
		}
	}
	bool canBuy() { return find("confirmButton").get<Button>()->isUsable(); }
	std::string sum() { return text("number") + ": " + text("unitPriceLabel") + ", " + text("totalPriceLabel"); }
};

TEST_F(Purchase, AddsUpPricesThatRise) {
	open(1000, 1);
	EXPECT_EQ(sum(), "1: 10, 10");
	press("plus", 2);
	EXPECT_EQ(sum(), "3: 20, 40");
	press("minus", 1);
	EXPECT_EQ(sum(), "2: 10, 20");
	press("minus", 5);
	EXPECT_EQ(sum(), "1: 10, 10");
	press("plus", 100);
	EXPECT_EQ(text("number"), std::to_string(dailyTrainings - 1));
}

TEST_F(Purchase, TakesTheLastCash) {
	open(20, 0);
	press("plus", 1);
	EXPECT_TRUE(canBuy());
	press("plus", 1);
	EXPECT_FALSE(canBuy());
	EXPECT_EQ(text("errorLabel"), "You are short of cash.");
	press("minus", 1);
	EXPECT_TRUE(canBuy());
}

TEST_F(Purchase, NamesThePriceWhenTheDaysLimitIsReached) {
	open(1000, dailyTrainings);
	EXPECT_EQ(sum(), "0: 20, 0");
	EXPECT_FALSE(canBuy());
	EXPECT_EQ(text("errorLabel"), "Nothing more to buy today.");
}

} // namespace
