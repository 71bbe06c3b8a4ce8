#include "game/data/device/Account.h"

#include "game/data/cipher/AESEncryption.h"

#include <stdexcept>

FIELDS_OF(Account, vendorId, username, password, userId, userPlatform, uid)

Account::Account(const std::string& deviceId) : vendorId(AESEncryption::AESEncrypt(deviceId)), userPlatform("VH") {}

std::string Account::decrypted(const std::string& text) {
	return text.empty() ? "" : AESEncryption::AESDecrypt(text);
}

bool Account::isReadable() const {
	try {
		for (const std::string& text : {vendorId, username, password}) decrypted(text);
		return true;
	} catch (const std::runtime_error&) {
		return false;
	}
}

void Account::change(const std::string& newUsername, const std::string& newPassword) {
	if (!newUsername.empty()) username = AESEncryption::AESEncrypt(newUsername);
	if (!newPassword.empty()) password = AESEncryption::AESEncrypt(newPassword);
}

void Account::change(
	const std::string& newUsername, const std::string& newPassword, const std::string& newUserPlatform) {
	change(newUsername, newPassword);
	userPlatform = newUserPlatform;
}
