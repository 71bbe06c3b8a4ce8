#include "game/data/device/Account.h"

#include "game/data/cipher/AESEncryption.h"

FIELDS_OF(Account, vendorId, username, password, userId, userPlatform, uid)

Account::Account(const std::string& deviceId) : vendorId(AESEncryption::AESEncrypt(deviceId)), userPlatform("VH") {}

std::string Account::decrypted(const std::string& text) {
	return text.empty() ? "" : AESEncryption::AESDecrypt(text);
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
