#pragma once

#include "game/app/PlatformServices.h"
#include "game/net/DataLoads.h"
#include "game/net/Net.h"
#include "game/net/PlayerCopy.h"
#include "game/net/Veil.h"
#include "game/net/responses/Login.h"

#include "engine/http/Address.h"

#include <functional>
#include <string>

// A login platform: turns one kind of identity into a session of the game server. After every login it brings the local
// tables up to date with the server's, behind the loading screen if that takes a while. Whoever starts a login is told
// the result exactly once.
class BasePlatform {
public:
	static constexpr const char* PLATFORM_VH = "VH"; // the game's own accounts
	static constexpr const char* PLATFORM_ZN = "ZN"; // a partner's
	static constexpr const char* PLATFORM_ANYSDK = "ANYSDK";
	static constexpr const char* PLATFORM_CHANNEL = "CHANNEL"; // those of the distribution channel
	static constexpr std::uint32_t DATA_REFRESH_VERSION_RANGE = PlayerCopy::DATA_REFRESH_VERSION_RANGE;

	BasePlatform() = default;
	BasePlatform(const BasePlatform&) = delete;
	BasePlatform& operator=(const BasePlatform&) = delete;
	virtual ~BasePlatform() = default;

	virtual void doRegistAndLogin(LoginCallback resultDelegate, const std::string& username,
		const std::string& password, const std::string& confirmPassword);
	virtual void doLogin(LoginCallback resultDelegate, const std::string& username, const std::string& password,
		const std::string& nickname);
	virtual void doLogout();                                // back to the login screen
	virtual void doAutoLogin(LoginCallback resultDelegate); // with the stored account, if there is one
	virtual std::string platformName() const { return PLATFORM_VH; }
	virtual void doFastLogin(LoginCallback resultDelegate); // as this device

	// Every login ends with this: it notes who has logged in and starts the session. If the answer says that a team has
	// to be created first (`userInit` false), nothing is loaded.
	void checkUserInfo(const LoginCallback& resultDelegate, const LoginResponse& loginResponse);
	void doCheckUserInfo(const LoginCallback& resultDelegate, const LoginResponse& loginResponse);

	void updateUserPushRegistId(); // tells the server how the push service reaches this phone

	// Load the player's data again: all of it, or what has changed since.
	void loadUserData(const LoginCallback& resultDelegate, bool showLoadingView);
	void refreshUserInfo(const LoginCallback& resultDelegate);

protected:
	// A login with credentials takes two steps: a page of the game server hands out a ticket, and the account server
	// takes it with the rest of the form.
	struct Credentials {
		Endpoint ticketPage;
		engine::FormFields fields;   // those after the ticket's
		bool needsLoginCode = false; // success isn't enough: the answer needs that code, too
		std::function<void(const LoginResponseData&)> accepted = {};
	};
	void logIn(Credentials credentials, LoginCallback resultDelegate);
	// Every login begins with this. It unlocks the database, so it first waits until no answer is half stored.
	static engine::Routine forgetSession(std::function<void()> then = {});
	// Adds the fields by which the server knows this device.
	static engine::FormFields withDevice(engine::FormFields fields);

private:
	engine::Routine logInStep(Credentials credentials, LoginCallback resultDelegate);

	using Loads = std::function<engine::Routine(DataLoads::Finished)>;
	engine::Routine bringInStep(LoginCallback resultDelegate, LoginResponseData server);
	static void load(const Loads& loads, const LoginCallback& resultDelegate, Veil::Look look = Veil::none);
	void toLoadGameDataAndUserData(const LoginCallback& resultDelegate, const LoginResponseData& login);
	void toShowLoadingProgressView(const LoginCallback& resultDelegate);
	static void doCheckUserInfoSucess(const LoginCallback& resultDelegate, const LoginResult& result);
};
