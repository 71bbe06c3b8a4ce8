#include "game/platform/NotificationManager.h"

#include "game/net/Net.h"
#include "game/platform/PlatformUtil.h"

#include "engine/core/Clock.h"
#include "engine/core/InterfaceText.h"

using engine::interfaceText;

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
