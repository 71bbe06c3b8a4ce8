#include "game/data/rules/Credentials.h"

#include <gtest/gtest.h>

namespace {

TEST(Credentials, TheFirstMistakeOfANewAccountIsTold) {
	const struct {
		const char* address;
		const char* password;
		const char* confirmation;
		const char* wrong;
	} cases[] = {
		{"", "", "", "login.error.needUsername"},
		{"anna@example", "secret1", "secret1", "login.error.invalidMail"},
		{"Anna <anna@example.org> at home", "secret1", "secret1", ""},
		{"anna@example.org", "", "", "login.error.needPwd"},
		{"anna@example.org", "12345", "12345", "login.error.invalidPwd"},
		{"anna@example.org", "123456", "123456", ""},
		{"anna@example.org", "Flügelflitzerin1", "Flügelflitzerin1", ""}, // 16 characters in 17 bytes
		{"anna@example.org", "12345678901234567", "12345678901234567", "login.error.invalidPwd"},
		{"anna@example.org", "secret1", "", "login.error.needConfirmPwd"},
		{"anna@example.org", "secret1", "Secret1", "login.error.pwdNotEqual"},
	};
	for (const auto& [address, password, confirmation, wrong] : cases)
		EXPECT_EQ(wrongAccount(address, password, confirmation), wrong) << address << " " << password;
}

} // namespace
