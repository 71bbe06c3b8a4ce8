#pragma once

#include <string>

// The cipher that the game shares with its server: for the answers that come encrypted, and for the credentials that the
// local database keeps. Its key comes from the settings.
class AESEncryption {
public:
	static std::string AESEncrypt(const std::string& plainText); // as Base64
	// Throws where the text was not encrypted with this key. NUL characters at both ends are cut off.
	static std::string AESDecrypt(const std::string& base64String);
	static std::string md5(const std::string& source); // 32 lower-case hexadecimal digits
};
