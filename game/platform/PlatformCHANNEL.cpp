#include "game/platform/PlatformCHANNEL.h"

#include "game/app/MainController.h"
#include "game/data/device/AccountDao.h"
#include "game/platform/PlatformUtil.h"

void PlatformCHANNEL::doChannelLogin(LoginCallback resultDelegate) {
	_lastCallback = std::move(resultDelegate);
	if (channelInitSuccess)
		MainController::instance().channelLoginCallback();
	else
		_lastCallback({false, false, interfaceText("login.error.unknow")});
}

void PlatformCHANNEL::doLogin(
	LoginCallback resultDelegate, const std::string& uid, const std::string& token, const std::string& username) {
	const auto account = DaoManager::accountDao->getAccount();
	engine::FormFields fields{{"osType", PlatformUtil::OsType()}, {"channelId", ChannelUtil::getChannelId()},
		{"vendorId", account ? account->decryptedVendorId() : ""}, {"userSdk", ChannelUtil::getCurrentChannelName()},
		{"uid", uid}, {"token", token}, {"username", username}};
	logIn({.ticketPage = Net::URL_CHANNEL_LOGIN, .fields = std::move(fields)}, std::move(resultDelegate));
}

void PlatformCHANNEL::doLogout() {
	PlatformUtil::channelLogout();
}

void PlatformCHANNEL::channelLoginCallback(bool channelLoginSuccess, const std::string& token) {
	if (!channelLoginSuccess) return _lastCallback({false, false, interfaceText("login.error.unknow")});
	doLogin(_lastCallback, "", token, "");
}
