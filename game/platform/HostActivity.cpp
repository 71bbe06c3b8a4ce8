#include "game/platform/HostActivity.h"

#include "game/app/MainController.h"
#include "game/data/device/ChannelToken.h"
#include "game/data/device/ChannelUtil.h"
#include "game/net/Answer.h"
#include "game/net/Net.h"
#include "game/net/responses/Payment.h"
#include "game/platform/KtSdk.h"

#include "engine/core/Log.h"
#include "engine/core/MainQueue.h"
#include "engine/core/Numbers.h"
#include "engine/core/Text.h"
#include "engine/device/Device.h"
#include "engine/storage/Preferences.h"

#include <functional>
#include <map>
#include <stdexcept>

using engine::Device;

namespace {

using Arguments = HostActivity::Arguments;

std::string report(void (*callback)(const std::string&), const std::string& message) {
	engine::MainQueue::post([=] { callback(message); });
	return {};
}

std::string login(const Arguments&) {
	const std::string uid = HostActivity::user();
	return report(KtSdk::onLoginFinish, "success," + uid + "," + channelToken(uid) + ",Manager");
}

std::string inDollars(std::int64_t hundredths) {
	return "$" + engine::generalText(double(hundredths) / 100);
}

// The store tells the game server of a payment before it reports back to the game.
Routine settle(std::string order, std::string payPoint) {
	Answer<VHResponse> told(
		Net::masterHost() + "/channel/paid.html", {{"orderId", order}, {"token", channelToken(order)}});
	co_await told;
	const std::string goods = payPoint + "," + payPoint + ",,1,,,";
	report(KtSdk::onPayFinish, told->success ? "success," + goods + HostActivity::user() + "," : "failed");
}

// The store takes no real money: the local game host has the player save pocket money for it.
Routine askToPay(std::string order, std::string payPoint) {
	Answer<StoreOrderResponse> shown(Net::masterHost() + "/channel/storeOrder.html", {{"orderId", order}});
	co_await shown;
	MainController& main = MainController::instance();
	const engine::Handler<> cancel{&main, "cancel", [] { report(KtSdk::onPayFinish, "cancel"); }};
	if (!shown->success) co_return cancel();
	const auto [price, saved] = std::pair(shown->data.price, shown->data.pocketMoney);
	if (saved < price)
		main.showAlert(
			interfaceText("channel.poor", inDollars(price), inDollars(saved)), interfaceText("common.confirm"), cancel);
	else
		main.showConfirm(interfaceText("channel.pay", inDollars(price), inDollars(saved)),
			{&main, "pay", [=, &main] { main.start(settle(order, payPoint)); }}, cancel);
}

std::string pay(const Arguments& arguments) {
	MainController::instance().start(askToPay(engine::split(arguments.at(1), ",").front(), arguments[0]));
	return {};
}

const std::map<std::string, std::function<std::string(const Arguments&)>> methods = {
	{"init", [](const Arguments&) { return report(KtSdk::onInitFinish, "success"); }},
	{"login", login},
	{"logout", [](const Arguments&) { return report(KtSdk::onLogoutFinish, "success"); }},
	{"pay", pay},
	{"getToken", [](const Arguments&) { return channelToken(HostActivity::user()); }},
	{"getChannelSource", [](const Arguments&) { return ChannelUtil::getCurrentChannelName(); }},
	{"getPushRegistId", [](const Arguments&) { return std::string(); }},
	{"updateGameVersion",
		[](const Arguments& arguments) {
			Device::openAddress(arguments.at(0));
			return std::string();
		}},
	{"submitExtendData",
		[](const Arguments& arguments) {
			engine::logInfo("the channel is told of " + arguments.at(3));
			return std::string();
		}},
	{"initChannel", [](const Arguments&) { return std::string(); }},
	{"loginChannel", login},
	{"destoryChannel", [](const Arguments&) { return std::string(); }},
};

constexpr const char* userKey = "channelUser";

} // namespace

std::string HostActivity::call(const std::string& method, const Arguments& arguments) {
	const auto found = methods.find(method);
	if (found == methods.end()) throw std::runtime_error("the host activity has no method " + method);
	return found->second(arguments);
}

void HostActivity::send(std::int32_t messageId, const std::string& message) {
	engine::logInfo("to the native side: " + engine::toText(messageId) + " " + message);
}

std::string HostActivity::user() {
	return engine::Preferences::getText(userKey, Device::id());
}

void HostActivity::setUser(const std::string& uid) {
	engine::Preferences::setText(userKey, uid);
}
