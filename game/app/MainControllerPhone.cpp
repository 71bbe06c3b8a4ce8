// What the phone and the distribution channel tell the main controller.

#include "game/app/MainController.h"
#include "game/app/VHConstanString.h"
#include "game/data/App.h"
#include "game/data/SceneParameters.h"
#include "game/data/database/DaoManager.h"
#include "game/data/device/VHSettingDao.h"
#include "game/data/player/UserDao.h"
#include "game/net/Answer.h"
#include "game/net/Net.h"
#include "game/net/Outbox.h"
#include "game/net/responses/Login.h"

#include "engine/core/Clock.h"
#include "engine/core/Log.h"
#include "engine/core/Text.h"
#include "engine/device/Device.h"

using engine::Clock;
using engine::Device;

void MainController::applicationPause() {
	engine::logInfo("application is going to pause");
	const auto setting = DaoManager::vhSettingDao->getSetting();
	if (setting && setting->msgNotify) {
		const auto user = DaoManager::userDao->currentUser();
		if (!user) return;
		PlatformServices::current().addPowerFullNotification(
			user->estimateFullPvePowerMills(), user->estimateFullPvPPowerMills());
	}
	recordPlayTime();
}

void MainController::applicationResume() {
	engine::logInfo("application is back to running!!!");
	PlatformServices::current().clearLocalNotifications();
	start("resume", resume());
}

Routine MainController::resume() {
	co_await VHResponse::everythingStored();
	DaoManager::unlockDb();
	if (currentView() && !currentViewAs<NoRefreshView>()) {
		const auto veil = std::make_shared<Veil>();
		// Otherwise coins that were just spent would be back for a while. A match reports by itself.
		if (currentView()->viewName != VHConstanString::VIEW_QIUCHANG) co_await Outbox::sendNow(Veil::none);
		PlatformServices::current().refreshUserInfo({this, "reloaded", [this, veil](const LoginResult&) {
														 veil->lift();
														 playerLoadedAnew();
													 }});
	}
	App::sharedApp.startTime = Clock::localTime();
}

void MainController::quit() {
	Device::quit();
}

// The distribution channel. Its messages hold login tokens, so the log only says that they came.

void MainController::channelInitCallback(const std::string& message) {
	engine::logInfo(">>>>>>channel init callback : " + message);
	PlatformServices::current().channelInitCallback();
}

void MainController::channelLoginMessage(const std::string& message) {
	channelMessage = message;
	engine::logInfo(">>>>>>channelLoginMessage");
}

void MainController::channelLoginCallback() {
	engine::logInfo(">>>>>>channel login callback");
	const auto fields = engine::split(channelMessage, ",");
	if (fields.size() < 4) return handleLoginResult({false, false, interfaceText("login.error.unknow"), 0});
	PlatformServices::current().doLogin(fields[1], fields[2], fields[3], {this, &MainController::handleLoginResult});
}

void MainController::channelLogoutCallback(const std::string& message) {
	engine::logInfo(">>>>>>channel logout callback : " + message);
	changeAccount();
}

void MainController::channelCloseCallback(const std::string& message) {
	engine::logInfo(">>>>>>channel close callback : " + message);
}

// Also after a failed payment: the server knows best.
void MainController::channelPayCallback(const std::string&) {
	engine::logInfo(">>>>>>channel pay callback");
	start(checkPayment());
}

Routine MainController::checkPayment() {
	Answer<VhDataChangeResponse> paid(Net::URL_CHANNEL_PAY_CHECK, {{"orderId", SceneParameters::CHANNEL_ORDER_ID}});
	co_await paid;
	showToastMessage(interfaceText(paid->success ? "recharge.success" : "recharge.waitting"));
	if (paid->success) playerLoadedAnew();
}

void MainController::recordPlayTime() {
	const double minutes = (Clock::localTime() - App::sharedApp.startTime) / 60;
	if (minutes < 1) return;
	Answer<RecordPlayTimeResponse>(Net::URL_ENTER_BACKGROUND,
		{{"vendorId", Device::id()}, {"duration", engine::generalText(minutes)}}, Veil::none);
}
