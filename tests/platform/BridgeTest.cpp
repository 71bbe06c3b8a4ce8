#include "Login.h"

#include "engine/core/Text.h"
#include "engine/device/Device.h"
#include "game/app/overlays/ConfirmViewWIthSpriteView.h"
#include "game/platform/KtSdk.h"
#include "game/platform/NotificationManager.h"
#include "game/platform/PlatformManager.h"
#include "game/platform/PlatformUtil.h"
#include "game/platform/V_Main.h"

#include <thread>

namespace {

class PlatformBridge : public LoginTest {};

TEST_F(PlatformBridge, TheLastLoginOfTheChannelCounts) {
	serve();
	PlatformManager::currentPlatform().doFastLogin(told()); // the channel has not signed anybody in yet
	EXPECT_EQ(main.lastToast(), engine::interfaceText("login.error.unknow"));
	for (const char* message : {"success,eve,t1,Eve", "failed", "success,anna,t2,Anna"}) KtSdk::onLoginFinish(message);
	PlatformManager::currentPlatform().doFastLogin(told());
	frames(60);
	EXPECT_EQ(std::ranges::count_if(
				  requests, [](auto& request) { return engine::contains(request, "uid=anna&token=t2&username=Anna"); }),
		1);
	EXPECT_EQ(main.currentView()->viewName, "welcome");
	EXPECT_TRUE(results.empty()); // the main controller's own handler led there
}

TEST_F(PlatformBridge, ThePartnerSignsInOnlyWithAWholeAnswer) {
	EXPECT_EQ(PlatformZN::signedInUser("anna|1"), "anna");
	EXPECT_EQ(PlatformZN::signedInUser("anna|3"), std::nullopt);
	EXPECT_EQ(main.lastToast(), "");
	EXPECT_EQ(PlatformZN::signedInUser("anna"), std::nullopt);
	EXPECT_EQ(main.lastToast(), engine::interfaceText("login.error.unknow"));
}

// Signing in unlocks the database: only half of the answer would count, and the next one would mix with the rest.
TEST_F(PlatformBridge, APartnerSignsInOnceAnAnswerIsStoredToItsEnd) {
	std::string user;
	const auto answer = std::make_shared<VHResponse>();
	main.start(answer->openTransaction());
	frames(2);
	PlatformManager::getPlatformZN().doSdkLogin({&main, "signed in", [&](const std::string& told) { user = told; }});
	frames(30);
	EXPECT_EQ(user, "");
	answer->rollBack();
	frames(10);
	EXPECT_NE(user, "");
}

TEST_F(PlatformBridge, MessagesOfOtherThreadsWaitForTheirFrames) {
	std::thread([] { V_Main::Fun_OnReceiveNativeMessage(256 + 5, ""); }).join();
	EXPECT_EQ(main.lastToast(), "");
	frames(1);
	EXPECT_EQ(main.lastToast(), "Cancel payment!");
}

TEST_F(PlatformBridge, APurchaseIsCheckedWhetherItWasPaidOrNot) {
	answers["/channel/payRequestKTUWP.html"] = {R"({"success":true,"message":"77"})"};
	answers["/channel/storeOrder.html"] = {R"({"success":true,"data":{"price":99,"pocketMoney":100}})"};
	answers["/channel/paid.html"] = {R"({"success":true})"};
	for (const bool pays : {true, false}) {
		requests.clear();
		PlatformUtil::channelPay(3, 0, 600, "");
		frames(20);
		ASSERT_TRUE(main.dialog().isActive());
		if (pays)
			main.dialog().clickOk();
		else
			main.dialog().clickCancel();
		frames(20);
		EXPECT_EQ(requests.back(), "/channel/payCheck.html orderId=77");
		EXPECT_EQ(requests.size(), pays ? 4u : 3u);
		EXPECT_EQ(main.lastToast(), engine::interfaceText("recharge.waitting")); // this server doesn't know the order
	}
}

TEST_F(PlatformBridge, APurchaseInAPartnersStoreTellsWhatWentWrong) {
	const auto buy = [&] {
		main.start(PlatformManager::getPlatformZN().pay(3, 1));
		frames(20);
		EXPECT_EQ(requests.back(), "/znRecharge/requestSdkPay.html rechargeId=3&rechargeType=1");
		return main.dialog().isActive();
	};
	answers["/znRecharge/requestSdkPay.html"] = {R"({"success":false,"message":"Not today."})"};
	EXPECT_TRUE(buy());
	main.dialog().clickAlert();
	answers["/znRecharge/requestSdkPay.html"] = {R"({"success":true,"data":{"znRechargeRecordId":5,"payInfo":"600"}})"};
	EXPECT_FALSE(buy());
	EXPECT_EQ(PlatformManager::getPlatformZN().lastRechargeId, 5);
	EXPECT_EQ(main.lastToast(), engine::interfaceText("recharge.failed.standard")); // there is no such store here
}

TEST_F(PlatformBridge, NewMailIsTheOnlyPushMessageThatCounts) {
	const auto isMail = [](const char* json) { return PlatformServices::current().isNewMailReminder(json); };
	EXPECT_TRUE(isMail(R"({"title":"Mail","extras":{"type":"NEW_MAIL"}})"));
	for (const char* other : {"", "{", R"({"title":"Mail"})", R"({"extras":{"type":"sale"}})"})
		EXPECT_FALSE(isMail(other));
}

TEST_F(PlatformBridge, RemindersComeWhenEnergyIsShort) {
	NotificationManager& manager = NotificationManager::instance();
	manager.addPowerFullNotification(0, 0);
	EXPECT_TRUE(engine::Device::notifications().empty());
	manager.addPowerFullNotification(300'000, 600'000);
	ASSERT_EQ(engine::Device::notifications().size(), 2u);
	manager.clearLocalNotifications();
	EXPECT_TRUE(engine::Device::notifications().empty());
}

} // namespace
