#pragma once

#include "game/platform/BasePlatform.h"

// Players come with a session of the distribution channel's SDK: the platform of this build.
class PlatformCHANNEL : public BasePlatform {
public:
	bool channelInitSuccess = true;

	// With what the SDK has told last. The main controller's own handler gets the result, which leads to the first
	// screen; `resultDelegate` hears of it only where the SDK has not started.
	void doChannelLogin(LoginCallback resultDelegate);
	void doRegistAndLogin(
		LoginCallback resultDelegate, const std::string&, const std::string&, const std::string&) override {
		doChannelLogin(std::move(resultDelegate));
	}
	void doAutoLogin(LoginCallback resultDelegate) override { doChannelLogin(std::move(resultDelegate)); }
	void doFastLogin(LoginCallback resultDelegate) override { doChannelLogin(std::move(resultDelegate)); }

	// The login at the game server.
	void doLogin(LoginCallback resultDelegate, const std::string& uid, const std::string& token,
		const std::string& username) override;
	void doLogout() override;
	std::string platformName() const override { return PLATFORM_CHANNEL; }

	// The SDK's reports.
	void channelInitCallback() { channelInitSuccess = true; }
	void channelLoginCallback(bool channelLoginSuccess, const std::string& token);

private:
	LoginCallback _lastCallback;
};
