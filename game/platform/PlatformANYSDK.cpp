#include "game/platform/PlatformANYSDK.h"

#include "game/app/MainController.h"
#include "game/data/device/AccountDao.h"
#include "game/data/player/UserDao.h"
#include "game/net/Answer.h"
#include "game/net/Net.h"
#include "game/platform/AnySdk.h"

using engine::toText;

void PlatformANYSDK::doAnySDKLogin(LoginCallback resultDelegate) {
	if (!anySdkInitSuccess) return;
	_lastCallback = std::move(resultDelegate);
	MainController::instance().start(forgetSession([] {
		AnySdk::callIfSupported("hideToolBar");
		const auto account = DaoManager::accountDao->getAccount();
		AnySdk::login("",
			Net::URL_ANYSDK_CAS_LOGIN + "&vendorId=" + (account ? account->vendorId : "") +
				"&service=" + std::string(Net::URL_ANYSDK_GAME_LOGIN));
	}));
}

void PlatformANYSDK::anySdkInitCallback(bool success) {
	anySdkInitSuccess = success;
	if (ChannelUtil::isChannel110000()) AnySdk::callIfSupported("getAnnouncementInfo");
}

void PlatformANYSDK::anySdkLoginCallback(bool success, const std::string& msg) {
	if (!success) return _loginCallback({false, false, msg});
	MainController::instance().start(useTicket(msg));
}

engine::Routine PlatformANYSDK::useTicket(std::string ticket) {
	Answer<LoginResponse> login(Net::URL_ANYSDK_GAME_LOGIN + "?" + engine::formText({{"ticket", ticket}}));
	co_await login;
	if (login->success)
		checkUserInfo({&MainController::instance(), "_loginCallback",
						  [this](const LoginResult& result) { _loginCallback(result); }},
			*login);
	else
		_loginCallback({false, false, login->message});
}

void PlatformANYSDK::_loginCallback(const LoginResult& result) {
	_lastCallback(result);
	if (result.success || !ChannelUtil::isChannel000466()) AnySdk::callIfSupported("showToolBar", {{"place", "3"}});
}

void PlatformANYSDK::submitRole(const std::string& dataType, const std::string& ext) {
	const auto user = DaoManager::userDao->currentUser();
	const auto& server = Net::Instance().currentServer;
	if (!user || !server) return;
	AnySdk::callIfSupported("submitLoginGameRole",
		{{"roleId", toText(user->id)}, {"roleName", user->teamName}, {"roleLevel", toText(user->level)},
			{"zoneId", toText(server->id)}, {"zoneName", server->name}, {"dataType", dataType}, {"ext", ext}});
}

void PlatformANYSDK::doLogout() {
	if (isAnysdkUserLogined() && AnySdk::isFunctionSupported("logout"))
		AnySdk::callFuncWithParam("logout");
	else
		BasePlatform::doLogout();
}

void PlatformANYSDK::anySdkExit() {
	if (AnySdk::isFunctionSupported("exit"))
		AnySdk::callFuncWithParam("exit");
	else
		MainController::instance().quit();
}

bool PlatformANYSDK::isAnysdkUserLogined() {
	return AnySdk::isLogined();
}

std::string PlatformANYSDK::_fetchAnySDKChannelId() {
	const std::string id = AnySdk::channelId();
	const std::size_t length = ChannelUtil::MAX_CHANNEL_ID_LENGTH;
	return id.size() < length ? std::string(length - id.size(), '0') + id : id;
}
