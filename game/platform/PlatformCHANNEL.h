#pragma once

#include "game/platform/BasePlatform.h"

// Players who are signed in through the distribution channel's SDK: the platform of this build.
class PlatformCHANNEL : public BasePlatform {
public:
	bool channelInitSuccess = true;

	// Logs in with what the SDK reported last. The result goes to the main controller's own handler, which opens the
	// first screen; `resultDelegate` is only told if the SDK has not started.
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
