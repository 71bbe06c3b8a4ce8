#include "engine/cipher/Digest.h"

#include <openssl/evp.h>
#include <openssl/hmac.h>
#include <openssl/rand.h>

#include <cstdint>
#include <stdexcept>

namespace engine {

namespace {

const unsigned char* bytesOf(std::string_view text) {
	return reinterpret_cast<const unsigned char*>(text.data());
}
unsigned char* bytesOf(std::string& text) {
	return reinterpret_cast<unsigned char*>(text.data());
}

} // namespace

std::string md5(std::string_view bytes) {
	std::string digest(16, '\0');
	if (!EVP_Digest(bytes.data(), bytes.size(), bytesOf(digest), nullptr, EVP_md5(), nullptr))
		throw std::runtime_error("This machine's OpenSSL offers no MD5, which the game's data need.");
	return digest;
}

std::string md5Hex(std::string_view bytes) {
	return toHex(md5(bytes));
}

std::string hmacSha1(std::string_view key, std::string_view bytes) {
	std::string digest(20, '\0');
	unsigned size = 0;
	if (!HMAC(
			EVP_sha1(), key.data(), static_cast<int>(key.size()), bytesOf(bytes), bytes.size(), bytesOf(digest), &size))
		throw std::runtime_error("This machine's OpenSSL offers no HMAC-SHA1.");
	return digest;
}

std::string scrypt(std::string_view password, std::string_view salt) {
	constexpr std::uint64_t cost = 1 << 14, blockSize = 8, passes = 5; // 16 MB, an eighth of a second
	std::string key(32, '\0');
	if (EVP_PBE_scrypt(password.data(), password.size(), bytesOf(salt), salt.size(), cost, blockSize, passes, 0,
			bytesOf(key), key.size()) != 1)
		throw std::runtime_error("This machine's OpenSSL offers no scrypt, which passwords are stored with.");
	return key;
}

std::string toHex(std::string_view bytes) {
	std::string text;
	text.reserve(bytes.size() * 2);
	for (const unsigned char byte : bytes) {
		text += "0123456789abcdef"[byte >> 4];
		text += "0123456789abcdef"[byte & 15];
	}
	return text;
}

std::string toBase64(std::string_view bytes) {
	std::string text((bytes.size() + 2) / 3 * 4 + 1, '\0');
	EVP_EncodeBlock(bytesOf(text), bytesOf(bytes), static_cast<int>(bytes.size()));
	text.pop_back(); // the terminating zero
	return text;
}

std::optional<std::string> fromBase64(std::string_view text) {
	constexpr std::string_view alphabet = "ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz0123456789+/";
	std::string digits;
	digits.reserve(text.size());
	for (const char character : text)
		if (character != '\n' && character != '\r' && character != ' ' && character != '\t') digits += character;
	if (digits.size() % 4 != 0) return std::nullopt;
	if (digits.empty()) return std::string();
	const std::size_t padding = digits.ends_with("==") ? 2 : digits.ends_with('=') ? 1 : 0;
	if (digits.find_first_not_of(alphabet) < digits.size() - padding) return std::nullopt;

	std::string bytes(digits.size() / 4 * 3, '\0');
	if (EVP_DecodeBlock(bytesOf(bytes), bytesOf(std::string_view(digits)), static_cast<int>(digits.size())) < 0)
		return std::nullopt;
	bytes.erase(bytes.size() - padding);
	return bytes;
}

std::string randomBytes(std::size_t count) {
	std::string bytes(count, '\0');
	if (RAND_bytes(bytesOf(bytes), static_cast<int>(count)) != 1)
		throw std::runtime_error("This machine's OpenSSL gives no random numbers, which keys are made from.");
	return bytes;
}

} // namespace engine
