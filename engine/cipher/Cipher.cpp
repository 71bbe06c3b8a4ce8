#include "engine/cipher/Cipher.h"

#include <openssl/evp.h>

#include <memory>
#include <stdexcept>

namespace engine {

namespace {

const unsigned char* bytesOf(std::string_view text) {
	return reinterpret_cast<const unsigned char*>(text.data());
}

std::optional<std::string> run(
	bool encrypt, const std::string& key, const std::string& vector, std::string_view input) {
	const std::unique_ptr<EVP_CIPHER_CTX, decltype(&EVP_CIPHER_CTX_free)> context(
		EVP_CIPHER_CTX_new(), EVP_CIPHER_CTX_free);
	std::string output(input.size() + 16, '\0');
	auto* const start = reinterpret_cast<unsigned char*>(output.data());
	int size = 0;
	int rest = 0;
	if (!context ||
		!EVP_CipherInit_ex(context.get(), EVP_aes_128_cbc(), nullptr, bytesOf(key), bytesOf(vector), encrypt) ||
		!EVP_CipherUpdate(context.get(), start, &size, bytesOf(input), static_cast<int>(input.size())) ||
		!EVP_CipherFinal_ex(context.get(), start + size, &rest))
		return std::nullopt;
	output.resize(static_cast<std::size_t>(size + rest));
	return output;
}

} // namespace

Cipher::Cipher(std::string_view key_, std::string_view vector_) : key(key_), vector(vector_) {
	if (key.size() != 16 || vector.size() != 16)
		throw std::invalid_argument("A cipher's key and its initialisation vector have 16 bytes each.");
}

std::string Cipher::encrypt(std::string_view plain) const {
	auto encrypted = run(true, key, vector, plain);
	if (!encrypted) throw std::runtime_error("This machine's OpenSSL offers no AES, which the game's data need.");
	return *std::move(encrypted);
}

std::optional<std::string> Cipher::decrypt(std::string_view encrypted) const {
	if (encrypted.empty() || encrypted.size() % 16 != 0) return std::nullopt;
	return run(false, key, vector, encrypted);
}

} // namespace engine
