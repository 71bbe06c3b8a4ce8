#pragma once

#include "engine/core/Handler.h"

#include <cstdint>
#include <string>

// What the game asks of the phone and tells its host activity, and three reports to the server.
class PlatformUtil {
public:
	static constexpr const char* PLATFORM_ANDROID = "ANDROID";
	static constexpr const char* PLATFORM_IOS = "IOS";
	static constexpr const char* PLATFORM_UWP = "UWP";
	static constexpr const char* ERROR_CODE_INTERNAL_ERROR = "10001";
	static constexpr const char* ERROR_CODE_FAILED_START_ALIPAY = "10002";
	static inline bool CAN_PAY = true;
	static inline std::int32_t PAY_LEVEL = 5;

	static std::string OsType() { return PLATFORM_ANDROID; }
	static std::string platFormType() { return PLATFORM_ANDROID; }
	static bool isPlatformAndroid() { return true; }
	static std::string defaultAccountType();
	static std::string toGetOsVersionAndIdfa() { return "1_1"; }

	// The host activity
	static std::string getSource(); // the store that the game came from
	static void updateGameVersion(const std::string& updateUrl);
	static void channelInit();
	static void channelLogin();
	static void channelDestory();
	static void channelLogout(); // also leads to the login screen
	static void submitChannelExtendData(const std::string& type, const std::string& roleId,
		const std::string& roleLevel, const std::string& roleName, const std::string& zoneName,
		const std::string& zoneId);

	// Notifications that the phone shows later, at a time in milliseconds since 1970, and the push service, which this
	// build doesn't have.
	static void addLocalNotification(
		const std::string& title, const std::string& content, std::int64_t notificationId, std::int64_t notifyTime);
	static void clearLocalNotifications();
	static std::string getPushRegistId();
	static void setPushTags(const std::string& /*tag*/) {}
	static void registReceiveMessageEvent(const std::string& /*object*/, const std::string& /*method*/) {}
	static void stopPush() {}
	static void resumePush() {}
	static bool isPushStopped() { return true; }
	static void reloadApplePaymentObserver() {} // for purchases in another phone's store

	// The partner's SDK
	static void znSdkLogin(
		const std::string& appCode, const std::string& loginKey, engine::Handler<const std::string&> answered);
	static void znSdkExitWithUi();
	static void znIosLogin(bool newUser, std::int64_t account);
	static void znIosCreateRoleSucess(const std::string& roleName);

	// Buys a tier of the recharge screen (type 0) or the period card (type 1) through the channel. The shell asks the
	// server afterwards whether it was paid.
	static void channelPay(std::int64_t rechargeId, std::int32_t rechargeType, double price, const std::string& info);

	static void loadPayLevel(); // from the master host; it is only logged

	// The store of other phones. This one has none.
	static void doRecharge(std::int64_t /*rechargeId*/, std::int32_t /*rechargeType*/, const std::string& productId) {
		applePayRequest(productId);
	}
	static void applePayRequest(const std::string& /*productId*/) {}
	static void applePaySuccess(const std::string& /*receipt*/) {}

	// Tells the server once that the game was installed here. Builds with an advertising partner start it at launch.
	static constexpr const char* SEND_INIT_KEY = "keySid";
	static void sendInit();

	// Statistics. Nobody waits for the answers.
	static void submitTutorialRecord(
		const std::string& guide, const std::string& content, const std::string& step, const std::string& opervalue);
	static void submitConsumptionRecord(const std::string& content, std::int32_t type, std::int32_t getFrom,
		std::int32_t contentCount, std::int32_t consumeWay, std::int32_t consumeCount);
};
