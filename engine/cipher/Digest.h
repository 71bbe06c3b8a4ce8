#pragma once

#include <optional>
#include <string>
#include <string_view>

// Digests, and text encodings of bytes. Bytes are held in a std::string.

namespace engine {

std::string md5(std::string_view bytes);                            // 16 bytes
std::string md5Hex(std::string_view bytes);                         // 32 lower-case digits
std::string hmacSha1(std::string_view key, std::string_view bytes); // 20 bytes

// 32 bytes for storing in place of a password. Slow and large on purpose, so that a stolen file doesn't give it away.
std::string scrypt(std::string_view password, std::string_view salt);

std::string toHex(std::string_view bytes); // lower case
std::string toBase64(std::string_view bytes);
std::optional<std::string> fromBase64(std::string_view text); // nothing if the text isn't Base64

std::string randomBytes(std::size_t count); // unpredictable enough for keys

} // namespace engine
