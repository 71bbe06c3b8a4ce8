#pragma once

#include "game/data/database/CachObject.h"
#include "game/data/device/ChannelUtil.h"

#include <string>

// The account of this device. Identifier, name and password are kept encrypted.
struct Account : CachObject {
	std::string vendorId; // of the device
	std::string username; // for the game's own login, like the password
	std::string password;
	std::string userId;       // of the player, from the last login
	std::string userPlatform; // how the player logs in: "VH" with the game's own account
	std::string uid;          // of the user on that platform
	FIELDS_APART(Account)
	ALL_SIGNED()

	explicit Account(const std::string& deviceId);

	std::string decryptedVendorId() const { return decrypted(vendorId); }
	std::string decryptedUsername() const { return decrypted(username); }
	std::string decryptedPassword() const { return decrypted(password); }

	// An empty argument keeps the current value.
	void change(const std::string& newUsername, const std::string& newPassword);
	void change(const std::string& newUsername, const std::string& newPassword, const std::string& newUserPlatform);

	bool isReadable() const; // false if the key in the settings has changed

	bool isUserVH() const { return ChannelUtil::isUserVH(userPlatform); }
	bool isUserZN() const { return ChannelUtil::isUserZN(userPlatform); }
	bool isUserANYSDK() const { return ChannelUtil::isUserANYSDK(userPlatform); }
	bool isUserChannel() const { return ChannelUtil::isUserChannel(userPlatform); }

private:
	static std::string decrypted(const std::string& text);
};
