#include "game/platform/NotificationManager.h"

#include "game/app/MainController.h"
#include "game/data/device/VHSettingDao.h"
#include "game/net/Net.h"
#include "game/platform/PlatformUtil.h"

#include "engine/core/Clock.h"
#include "engine/core/InterfaceText.h"
#include "engine/core/Log.h"

NotificationManager& NotificationManager::instance() {
	static NotificationManager manager;
	return manager;
}

void NotificationManager::addPowerFullNotification(double fullPveMills, double fullPvPMills) {
	if (fullPveMills > 0) remind("notification.pve.message", fullPveMills);
	if (fullPvPMills > 0) remind("notification.pvp.message", fullPvPMills);
}

void NotificationManager::remind(const char* content, double mills) {
	const double now = (engine::Clock::utcTime() - engine::DateTime(1970, 1, 1)) * 1000;
	PlatformUtil::addLocalNotification(interfaceText("common.game.name"), interfaceText(content), nextId(),
		engine::roundToZero<std::int64_t>(now + mills));
}

void NotificationManager::clearLocalNotifications() {
	PlatformUtil::clearLocalNotifications();
}

std::string NotificationManager::getPushRegistId() {
	return PlatformUtil::getPushRegistId();
}

void NotificationManager::registReceiveMessageEvent(const std::string& obj, const std::string& method) {
	PlatformUtil::registReceiveMessageEvent(obj, method);
}

void NotificationManager::setTags() {
	const auto& server = Net::Instance().currentServer;
	if (server && server->id > 0) PlatformUtil::setPushTags(tag_prefix + engine::toText(server->id));
}

void NotificationManager::_initNotification() {
	const auto setting = DaoManager::vhSettingDao->getSetting();
	updatePushStatus(setting && setting->msgNotify);
	clearLocalNotifications();
	registReceiveMessageEvent(MainController::instance().name(), "receivedNotifyMessage");
}

void NotificationManager::receivedNotifyMessage(const std::string& json) {
	engine::logInfo("got online notify message:" + json);
	if (!PlatformServices::current().isNewMailReminder(json)) return;
	MainController& main = MainController::instance();
	PlatformServices::current().refreshUserInfo({&main, "new mail", [&main](const LoginResult& result) {
													 if (result.success) main.updateWelcomeReminderStatus();
												 }});
}
