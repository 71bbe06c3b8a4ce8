#pragma once

#include <optional>
#include <string>
#include <string_view>

namespace engine {

// AES-128 in CBC mode with PKCS#7 padding. The key and the initialisation vector are 16 bytes each.
class Cipher {
public:
	explicit Cipher(
		std::string_view key, std::string_view vector = std::string_view("\0\0\0\0\0\0\0\0\0\0\0\0\0\0\0\0", 16));

	std::string encrypt(std::string_view plain) const;
	// Nothing if `encrypt` didn't make these bytes with this key.
	std::optional<std::string> decrypt(std::string_view encrypted) const;

private:
	std::string key;
	std::string vector;
};

} // namespace engine
