#pragma once

#include <optional>
#include <string>
#include <string_view>

namespace engine {

// AES with a key of 128 bits, CBC, PKCS#7 padding. Key and initialisation vector have 16 bytes each.
class Cipher {
public:
	explicit Cipher(
		std::string_view key, std::string_view vector = std::string_view("\0\0\0\0\0\0\0\0\0\0\0\0\0\0\0\0", 16));

	std::string encrypt(std::string_view plain) const;
	// Nothing where these are not the bytes that `encrypt` made with this key.
	std::optional<std::string> decrypt(std::string_view encrypted) const;

private:
	std::string key;
	std::string vector;
};

} // namespace engine
