#include "engine/cipher/Digest.h"
#include "engine/cipher/Cipher.h"

#include <gtest/gtest.h>

namespace {

TEST(Digests, KnownValues) {
	EXPECT_EQ(engine::md5Hex(""), "d41d8cd98f00b204e9800998ecf8427e");
	EXPECT_EQ(engine::toHex(engine::hmacSha1("key", "The quick brown fox jumps over the lazy dog")),
		"de7c9b85b8b78aa6bc8a7a36f70a90701c9db4d9");
	EXPECT_EQ(engine::toHex(engine::scrypt("secret1", "salt")),
		"d958a502ace77c07435acf7a7990843b819c49aa121a6f3334c510da352a8cf0");
}

TEST(Digests, Base64GoesBothWaysAndRefusesWhatItIsNot) {
	for (const std::string bytes : {"", "a", "ab", "abc", "\xFF\x01"})
		EXPECT_EQ(engine::fromBase64(engine::toBase64(bytes)), bytes);
	for (const char* text : {"a", "ab=c", "!!!!", "====", "ab==ab=="}) EXPECT_FALSE(engine::fromBase64(text)) << text;
}

TEST(Digests, CipherGivesBackItsTextAndRefusesOtherBytes) {
	const engine::Cipher cipher(engine::md5("phrase"));
	EXPECT_EQ(cipher.encrypt("").size(), 16U);
	for (const std::string& text : {std::string(), std::string(16, 'x'), std::string("a text of more than one block")})
		EXPECT_EQ(cipher.decrypt(cipher.encrypt(text)), text);
	EXPECT_FALSE(cipher.decrypt(""));
	EXPECT_FALSE(cipher.decrypt("fifteen bytes.."));
	EXPECT_FALSE(cipher.decrypt(cipher.encrypt("x") + cipher.encrypt("y").substr(1)));
}

// The first block of the example in NIST SP 800-38A, F.2.1.
TEST(Digests, CipherIsTheStandardOne) {
	const std::string key = "\x2b\x7e\x15\x16\x28\xae\xd2\xa6\xab\xf7\x15\x88\x09\xcf\x4f\x3c";
	const std::string vector("\x00\x01\x02\x03\x04\x05\x06\x07\x08\x09\x0a\x0b\x0c\x0d\x0e\x0f", 16);
	const std::string plain = "\x6b\xc1\xbe\xe2\x2e\x40\x9f\x96\xe9\x3d\x7e\x11\x73\x93\x17\x2a";
	EXPECT_EQ(
		engine::toHex(engine::Cipher(key, vector).encrypt(plain)).substr(0, 32), "7649abac8119b246cee98e9b12e9197d");
}

} // namespace
