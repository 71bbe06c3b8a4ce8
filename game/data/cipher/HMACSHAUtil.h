#pragma once

#include "engine/cipher/Digest.h"

#include <string>

// HMAC-SHA1 signatures as hexadecimal text.
class HMACSHAUtil {
public:
	static std::string HmacSha1Sign(const std::string& text, const std::string& key) {
		return ToHexString(engine::hmacSha1(key, text));
	}
	static std::string ToHexString(const std::string& bytes) { return engine::toHex(bytes); }
};
