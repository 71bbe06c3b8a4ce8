#pragma once

#include "game/net/Answer.h"
#include "game/platform/BasePlatform.h"

// Players with an account of the game's own: an address and a password.
class PlatformVH : public BasePlatform {
public:
	void doRegistAndLogin(LoginCallback resultDelegate, const std::string& username, const std::string& password,
		const std::string& confirmPassword) override;
	void doLogin(LoginCallback resultDelegate, const std::string& username, const std::string& password,
		const std::string& nickname) override;

	static Answer<VHResponse> changePwd(const std::string& username, const std::string& oldPassword,
		const std::string& newPassword, const std::string& confirmPassword);
};
