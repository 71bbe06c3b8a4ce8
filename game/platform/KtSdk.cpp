#include "game/platform/KtSdk.h"

#include "game/app/MainController.h"
#include "game/platform/HostActivity.h"

#include "engine/core/Log.h"
#include "engine/core/Text.h"
#include "engine/storage/Settings.h"

using engine::Settings;

void KtSdk::init() {
	HostActivity::call("init");
}
void KtSdk::login() {
	HostActivity::call("login");
}
void KtSdk::logout() {
	HostActivity::call("logout");
}
std::string KtSdk::getToken() {
	return HostActivity::call("getToken");
}

// The channel knows each purchase by a code that it has assigned to this game.
void KtSdk::Pay(const std::string& message) {
	const auto order = engine::split(message, ",");
	const bool isPeriodCard = order.at(2) == "1";
	const std::string payPoint = Settings::text(isPeriodCard ? "payPointPeriodCard" : "payPoint" + order[1]);
	HostActivity::call("pay", {payPoint, message, Settings::text("payKey")});
}

void KtSdk::onInitFinish(const std::string& message) {
	if (message == "success")
		MainController::instance().channelInitCallback("KTSDK");
	else
		engine::logWarning("the channel's SDK doesn't start: " + message);
}

void KtSdk::onLoginFinish(const std::string& message) {
	if (engine::split(message, ",").front() == "success")
		MainController::instance().channelLoginMessage(message);
	else
		engine::logWarning("the channel has not signed the player in");
}

void KtSdk::onLogoutFinish(const std::string& message) {
	engine::logInfo(message == "success" ? "signed out of the channel" : "the channel has not signed the player out");
}

void KtSdk::onPayFinish(const std::string& message) {
	engine::logInfo(engine::split(message, ",").front() == "success" ? "paid" : "not paid");
	MainController::instance().channelPayCallback(message);
}
