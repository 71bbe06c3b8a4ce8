#include "game/platform/PlatformVH.h"

#include "game/data/device/AccountDao.h"
#include "game/net/Net.h"
#include "game/platform/PlatformUtil.h"

namespace {

// For the next start.
auto keep(const std::string& username, const std::string& password) {
	return [=](const LoginResponseData&) { DaoManager::accountDao->changeCredentials(username, password); };
}

} // namespace

void PlatformVH::doRegistAndLogin(LoginCallback resultDelegate, const std::string& username,
	const std::string& password, const std::string& confirmPassword) {
	logIn({.ticketPage = Net::URL_REGIST_LOGIN,
			  .fields =
				  withDevice({{"username", username}, {"password", password}, {"confirmPassword", confirmPassword}}),
			  .accepted = keep(username, password)},
		std::move(resultDelegate));
}

void PlatformVH::doLogin(
	LoginCallback resultDelegate, const std::string& username, const std::string& password, const std::string&) {
	logIn({.ticketPage = Net::URL_LOGIN,
			  .fields = {{"username", username}, {"password", password}, {"osType", PlatformUtil::OsType()}},
			  .needsLoginCode = true,
			  .accepted = keep(username, password)},
		std::move(resultDelegate));
}

Answer<VHResponse> PlatformVH::changePwd(const std::string& username, const std::string& oldPassword,
	const std::string& newPassword, const std::string& confirmPassword) {
	return Answer<VHResponse>(Net::URL_CHANGE_PASSWORD,
		{{"username", username}, {"oldPassword", oldPassword}, {"newPassword", newPassword},
			{"confirmPassword", confirmPassword}});
}
