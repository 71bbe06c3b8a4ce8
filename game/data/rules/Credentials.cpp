#include "game/data/rules/Credentials.h"

#include "engine/core/Text.h"

#include <regex.h>

namespace {

// Anywhere in the text; what surrounds it doesn't matter.
bool holdsAddress(const std::string& text) {
	static const regex_t pattern = [] {
		regex_t compiled;
		regcomp(&compiled, R"([A-Z0-9a-z._%+-]+@[A-Za-z0-9.-]+\.[A-Za-z]{2,6})", REG_EXTENDED | REG_NOSUB);
		return compiled;
	}();
	return regexec(&pattern, text.c_str(), 0, nullptr, 0) == 0;
}

std::string wrongAddress(const std::string& address) {
	if (address.empty()) return "login.error.needUsername";
	constexpr std::size_t longest = 254;
	return address.size() <= longest && holdsAddress(address) ? "" : "login.error.invalidMail";
}

std::string wrongPassword(const std::string& password, const std::string& confirmation) {
	constexpr std::size_t shortest = 6;
	const std::size_t length = engine::length(password);
	if (length < shortest || length > longestPassword) return "login.error.invalidPwd";
	if (confirmation.empty()) return "login.error.needConfirmPwd";
	return confirmation == password ? "" : "login.error.pwdNotEqual";
}

} // namespace

bool isSameAddress(const std::string& one, const std::string& other) {
	return engine::toLower(engine::trim(one)) == engine::toLower(engine::trim(other));
}

std::string wrongAccount(const std::string& address, const std::string& password, const std::string& confirmation) {
	if (std::string wrong = wrongAddress(address); !wrong.empty()) return wrong;
	return password.empty() ? "login.error.needPwd" : wrongPassword(password, confirmation);
}

std::string wrongPasswordChange(const std::string& address, const std::string& oldPassword,
	const std::string& newPassword, const std::string& confirmation) {
	if (std::string wrong = wrongAddress(address); !wrong.empty()) return wrong;
	if (oldPassword.empty()) return "login.error.needOldPwd";
	return newPassword.empty() ? "login.error.needNewPwd" : wrongPassword(newPassword, confirmation);
}
