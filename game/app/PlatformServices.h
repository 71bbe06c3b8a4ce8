#pragma once

#include "engine/core/Handler.h"
#include "engine/core/Node.h"

#include <cstdint>
#include <memory>
#include <string>

// How a login or a reload of the player's data went.
struct LoginResult {
	static constexpr std::int32_t ERROR_CODE_SESSION_ID_EMPTY = -999;

	bool success = false;
	bool userInit = false;    // the account has a team
	std::string errorMessage; // for the player
	std::int32_t code = 0;

	static LoginResult generate4SessionIdIsEmpty(const std::string& errorMessage) {
		return {false, false, errorMessage, ERROR_CODE_SESSION_ID_EMPTY};
	}
	bool isErrorOfSessionIsEmpty() const { return code == ERROR_CODE_SESSION_ID_EMPTY; }
};
using LoginCallback = engine::Handler<const LoginResult&>;

// What the shell asks of the login platform and the distribution channel. game/platform installs its own at start-up;
// without one, logins fail and reports go nowhere.
class PlatformServices {
public:
	virtual ~PlatformServices() = default;
	static PlatformServices& current();
	static void install(std::unique_ptr<PlatformServices> services);

	virtual void doLogin(
		const std::string& userId, const std::string& password, const std::string& userName, LoginCallback callback);
	virtual void doLogout() {} // also leads to the login screen
	virtual void refreshUserInfo(LoginCallback callback);
	virtual void begin(engine::Node& /*scene*/) {} // starts the channel's SDK with the game
	virtual void channelInitCallback() {}

	virtual void submitChannelExtendData() {} // the player's role, for the channel
	virtual void submitConsumptionRecord(const std::string& /*content*/, std::int32_t /*type*/,
		std::int32_t /*getFrom*/, std::int32_t /*contentCount*/, std::int32_t /*consumeWay*/,
		std::int32_t /*consumeCount*/) {}

	virtual void addPowerFullNotification(double /*fullPveMills*/, double /*fullPvPMills*/) {}
	virtual void clearLocalNotifications() {}
	virtual bool isNewMailReminder(const std::string& /*json*/) { return false; } // a push message
	virtual void updatePushStatus(bool /*enabled*/) {}
	virtual void setPushTags() {} // of the chosen game server
};
