#pragma once

#include "game/data/database/CachObject.h"

#include <string>

// The device's account.
struct Account : CachObject {
	std::string vendorId; // the device's unique identifier, stored encrypted
	std::string username; // login name of the own-account platform, stored encrypted
	std::string password; // password of the own-account platform, stored encrypted
	std::string userId;   // the player's id as the login returned it
	std::string userPlatform;
	std::string uid; // the platform's user id
	FIELDS(Account, vendorId, username, password, userId, userPlatform, uid)
	SIGNED(vendorId, username, password, userId, userPlatform, uid)
};
