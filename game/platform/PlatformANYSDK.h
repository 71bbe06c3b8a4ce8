#pragma once

#include "game/platform/BasePlatform.h"

// Players who are signed in to a store through the SDK that bundles many. No build of the game uses it at present.
class PlatformANYSDK : public BasePlatform {
public:
	bool anySdkInitSuccess = false;

	void doRegistAndLogin(
		LoginCallback resultDelegate, const std::string&, const std::string&, const std::string&) override {
		doAnySDKLogin(std::move(resultDelegate));
	}
	void doLogin(LoginCallback resultDelegate, const std::string&, const std::string&, const std::string&) override {
		doAnySDKLogin(std::move(resultDelegate));
	}
	void doAutoLogin(LoginCallback resultDelegate) override { doAnySDKLogin(std::move(resultDelegate)); }
	void doFastLogin(LoginCallback resultDelegate) override { doAnySDKLogin(std::move(resultDelegate)); }
	void doLogout() override;
	std::string platformName() const override { return PLATFORM_ANYSDK; }

	// The SDK's reports.
	void anySdkInitCallback(bool success);
	void anySdkLoginCallback(bool success, const std::string& msg); // a ticket, or why there is none

	// What the SDK is told.
	void anySdkEnterGame() { submitRole("1", "login"); }
	void anySdkCreateRole() { submitRole("2", "createRole"); }
	void anySdkExit();
	static bool isAnysdkUserLogined();
	// Six digits, like all channel ids.
	static std::string _fetchAnySDKChannelId();

private:
	void doAnySDKLogin(LoginCallback resultDelegate);
	void _loginCallback(const LoginResult& result);
	engine::Routine useTicket(std::string ticket);
	static void submitRole(const std::string& dataType, const std::string& ext);

	LoginCallback _lastCallback;
};
