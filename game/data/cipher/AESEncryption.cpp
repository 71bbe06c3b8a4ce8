#include "game/data/cipher/AESEncryption.h"

#include "engine/cipher/Cipher.h"
#include "engine/cipher/Digest.h"
#include "engine/storage/Settings.h"

#include <stdexcept>

namespace {

const engine::Cipher& cipher() {
	static const engine::Cipher shared(engine::md5(engine::Settings::secret("passPhrase", 20)));
	return shared;
}

} // namespace

std::string AESEncryption::AESEncrypt(const std::string& plainText) {
	return engine::toBase64(cipher().encrypt(plainText));
}

std::string AESEncryption::AESDecrypt(const std::string& base64String) {
	const auto bytes = engine::fromBase64(base64String);
	const auto text = bytes ? cipher().decrypt(*bytes) : std::nullopt;
	if (!text) throw std::runtime_error("This text was not encrypted with the key of the settings.");
	const std::size_t start = text->find_first_not_of('\0');
	return start == std::string::npos ? "" : text->substr(start, text->find_last_not_of('\0') - start + 1);
}

std::string AESEncryption::md5(const std::string& source) {
	return engine::md5Hex(source);
}
