#pragma once

#include <string>

// The cipher that the game shares with its server, used for encrypted answers and for the credentials in the local
// database. Its key comes from the settings.
class AESEncryption {
public:
	static std::string AESEncrypt(const std::string& plainText); // as Base64
	// Throws if the text was not encrypted with this key. NUL characters at both ends are cut off.
	static std::string AESDecrypt(const std::string& base64String);
	static std::string md5(const std::string& source); // 32 lower-case hexadecimal digits
};
