#pragma once

#include "game/platform/BasePlatform.h"

#include <cstdint>

// Players with an account of a partner, whose SDK signs them in.
class PlatformZN : public BasePlatform {
public:
	// What the partner's SDK answers: the user's id and a result code, with "|" between them.
	using SdkAnswer = engine::Handler<const std::string&>;
	static constexpr const char* RESULT_SUCCESS = "1";
	static constexpr const char* RESULT_FAILED = "2"; // of a payment

	static std::string appCode();    // the game, as the partner knows it
	std::int64_t lastRechargeId = 0; // the record of the partner purchase under way

	// The login screen gets the SDK's answer, and goes on with `loginWithCredentials`.
	void doRegistAndLogin(LoginCallback, const std::string&, const std::string&, const std::string&) override;
	void doLogin(LoginCallback, const std::string&, const std::string&, const std::string&) override;
	void doSdkLogin(SdkAnswer answered);
	// The user that this answer names; none if nobody has signed in. The player is told if it makes no sense.
	static std::optional<std::string> signedInUser(const std::string& sdkAnswer);
	void loginWithCredentials(LoginCallback resultDelegate, const std::string& username, const std::string& userId);
	std::string platformName() const override { return PLATFORM_ZN; }
	// Buys a tier of the recharge screen (type 0) or the period card (type 1) in the partner's store.
	engine::Routine pay(std::int64_t rechargeId, std::int32_t rechargeType);
	// How a purchase through the partner's SDK ended: its second field is a result code.
	void znSdkPayCallback(const std::string& result);

	// Lets this device's player log in with that partner account from now on. `callback` follows a success.
	engine::Routine bindZnAccount(std::string userId, engine::Handler<> callback);

private:
	engine::Routine checkPayment();
	engine::FormFields credentials(const std::string& userId) const;

	std::string loginKey; // of the last login at the SDK
};
