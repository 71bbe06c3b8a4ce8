#pragma once

#include <cstdint>
#include <string>

// Reminds the player, while the game is closed, that their energy is full again.
class NotificationManager {
public:
	static constexpr const char* tag_prefix = "game_server_";

	static NotificationManager& instance();

	void addPowerFullNotification(double fullPveMills, double fullPvPMills); // milliseconds until then; 0 if it is full
	void clearLocalNotifications();
	std::int64_t nextId() { return notifyId++; }

	// The push service
	void updatePushStatus(bool /*enabled*/) {}
	std::string getPushRegistId();
	void registReceiveMessageEvent(const std::string& obj, const std::string& method);
	void setTags(); // of the chosen game server
	// A build with such a service starts it at launch, and hands over what it receives.
	void _initNotification();
	void receivedNotifyMessage(const std::string& json);

private:
	void remind(const char* content, double mills);

	std::int64_t notifyId = 1;
};
