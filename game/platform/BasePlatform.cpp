#include "game/platform/BasePlatform.h"

#include "game/app/MainController.h"
#include "game/data/App.h"
#include "game/data/config/GameDataVersionDao.h"
#include "game/data/device/AccountDao.h"
#include "game/net/Answer.h"
#include "game/net/Outbox.h"
#include "game/net/PlayerCopy.h"
#include "game/platform/NotificationManager.h"
#include "game/platform/PlatformUtil.h"

#include "engine/core/Log.h"
#include "engine/core/Text.h"
#include "engine/storage/Database.h"

using engine::toText;

namespace {

int attempts = 0; // to log in

void tell(const LoginCallback& resultDelegate, const LoginResult& result) {
	engine::guarded("the end of a login", [&] { resultDelegate(result); });
}

// A path on the account server: an answer must not send the credentials to another host.
bool isPath(const std::string& url) {
	return url.starts_with('/') && !url.starts_with("//");
}

void keepAccount(const LoginResponseData& login) {
	auto account = DaoManager::accountDao->getAccount();
	if (!account) return;
	account->userId = toText(login.userId);
	account->userPlatform = login.userPlatform;
	account->uid = login.uid;
	DaoManager::accountDao->update(*account);
	DaoManager::accountDao->updatePlatform(*account);
}

} // namespace

// Logging in

void BasePlatform::doRegistAndLogin(LoginCallback, const std::string&, const std::string&, const std::string&) {}
void BasePlatform::doLogin(LoginCallback, const std::string&, const std::string&, const std::string&) {}

void BasePlatform::doLogout() {
	MainController::instance().changeAccount();
}

void BasePlatform::doAutoLogin(LoginCallback resultDelegate) {
	const auto account = DaoManager::accountDao->getAccount();
	if (!account || account->username.empty()) return doFastLogin(std::move(resultDelegate));
	doLogin(std::move(resultDelegate), account->decryptedUsername(), account->decryptedPassword(), "");
}

void BasePlatform::doFastLogin(LoginCallback resultDelegate) {
	logIn(
		{.ticketPage = Net::URL_FAST_LOGIN,
			.fields = withDevice({}),
			.accepted = [](const LoginResponseData& login) { PlatformUtil::znIosLogin(login.newUser, login.userId); }},
		std::move(resultDelegate));
}

FormFields BasePlatform::withDevice(FormFields fields) {
	const auto account = DaoManager::accountDao->getAccount();
	fields.emplace_back("vendorId", account ? account->decryptedVendorId() : "");
	fields.emplace_back("osType", PlatformUtil::OsType());
	if (ChannelUtil::isChannelZnAndroid()) fields.emplace_back("source", PlatformUtil::getSource());
	return fields;
}

void BasePlatform::logIn(Credentials credentials, LoginCallback resultDelegate) {
	MainController::instance().start(logInStep(std::move(credentials), std::move(resultDelegate)));
}

engine::Routine BasePlatform::forgetSession(std::function<void()> then) {
	Outbox::stop();
	co_await VHResponse::everythingStored();
	Net::clearAllCookies();
	if (then) then();
}

engine::Routine BasePlatform::logInStep(Credentials credentials, LoginCallback resultDelegate) {
	const auto failed = [&](const std::string& message) { tell(resultDelegate, {false, false, message}); };
	// A player who gets tired of a slow server tries again. Only the last attempt goes on.
	const auto isOutdated = [turn = ++attempts] { return turn != attempts; };

	co_await forgetSession();
	Answer<PreLoginResponse> ticket(credentials.ticketPage);
	co_await ticket;
	if (!ticket->success || isOutdated()) {
		failed(ticket->message);
		co_return;
	}
	if (!isPath(ticket->data.url)) {
		failed(interfaceText("login.error.unknow"));
		co_return;
	}
	FormFields form{
		{"lt", ticket->data.lt}, {"execution", ticket->data.execution}, {"_eventId", ticket->data._eventId}};
	form.insert(form.end(), credentials.fields.begin(), credentials.fields.end());
	form.emplace_back("version", toText(PlayerCopy::knownVersion()));
	Answer<LoginResponse> login(Net::casHost() + ticket->data.url, std::move(form));
	co_await login;
	if (!login->success || isOutdated()) {
		failed(login->message);
	} else if (credentials.needsLoginCode && !login->loginSuccess()) {
		failed(interfaceText("login.error.network.error"));
	} else {
		engine::guarded("an accepted login", [&] {
			if (credentials.accepted) credentials.accepted(login->data);
		});
		checkUserInfo(resultDelegate, *login);
	}
}

void BasePlatform::checkUserInfo(const LoginCallback& resultDelegate, const LoginResponse& loginResponse) {
	const LoginResponseData& login = loginResponse.data;
	const auto failed = [&](const char* text) { tell(resultDelegate, {false, false, interfaceText(text)}); };
	try {
		keepAccount(login);
		App::sharedApp.rebateLinkEnabled = login.rebateLinkEnabled;
		App::sharedApp.exchangeLinkEnabled = login.exchangeLinkEnabled;
		App::sharedApp.growthFundEnabled = login.growthFundEnabled;
		doCheckUserInfo(resultDelegate, loginResponse);
	} catch (const engine::FullDisk&) {
		failed("storage.full");
	} catch (const std::exception& error) {
		engine::logError(std::string("checkUserInfo error:") + error.what());
		failed("login.error.unknow");
	}
}

void BasePlatform::doCheckUserInfo(const LoginCallback& resultDelegate, const LoginResponse& loginResponse) {
	if (loginResponse.data.userInit)
		MainController::instance().start(bringInStep(resultDelegate, loginResponse.data));
	else
		tell(resultDelegate, {.success = true});
}

// Loading replaces whatever was changed on this device, so that is sent first.
engine::Routine BasePlatform::bringInStep(LoginCallback resultDelegate, LoginResponseData server) {
	co_await Outbox::sendNow(Veil::loading);
	if (!engine::guarded("after a login", [&] { toLoadGameDataAndUserData(resultDelegate, server); }))
		tell(resultDelegate, {false, false, interfaceText("login.error.unknow")});
}

void BasePlatform::updateUserPushRegistId() {
	const std::string registId = NotificationManager::instance().getPushRegistId();
	if (engine::trim(registId).empty()) return;
	NotificationManager::instance().setTags();
	Answer<VHResponse>(
		Net::URL_UPDATE_PUSH_REGIST, {{"registId", registId}, {"osType", PlatformUtil::OsType()}}, Veil::none);
}

// Bringing the local tables up to date

void BasePlatform::toLoadGameDataAndUserData(const LoginCallback& resultDelegate, const LoginResponseData& login) {
	using Load = DataLoads::Load;
	ServerVersions server = ServerVersions::of(login);
	if (!DaoManager::gameDataVersionDao->getGameDataVersion()) server = {}; // ask for whatever tables it has
	const Load due = DataLoads::due(server, PlayerCopy::isOutdated(login.userId, login.version));
	const Loads loads = [=](DataLoads::Finished finished) { return DataLoads::run(due, server, std::move(finished)); };

	if (due == Load::Refresh) {
		load(loads, resultDelegate, Veil::loading);
	} else {
		using Progress = LoadingProgressScreen;
		toShowLoadingProgressView(resultDelegate);
		MainController& main = MainController::instance();
		main.changeLoadingSpeed(due == Load::GameData ? Progress::SPEED_SLOW : Progress::SPEED_MID);
		load(loads, {&main, &MainController::loadingProgressFinish});
	}
	if (DataLoads::newsAreDue(server)) MainController::instance().start(DataLoads::loadNewsData());
}

void BasePlatform::loadUserData(const LoginCallback& resultDelegate, bool showLoadingView) {
	load([=](auto finished) { return PlayerCopy::load(showLoadingView, finished); }, resultDelegate);
}

void BasePlatform::refreshUserInfo(const LoginCallback& resultDelegate) {
	load([](auto finished) { return DataLoads::refreshUserInfo(finished); }, resultDelegate);
}

void BasePlatform::load(const Loads& loads, const LoginCallback& resultDelegate, Veil::Look look) {
	const auto run = [](Loads loads, LoginCallback resultDelegate, Veil::Look look) -> engine::Routine {
		const Veil veil(look);
		LoginResult result{false, true, interfaceText("login.error.unknow")}; // if an error ends the loads
		try {
			co_await loads([&](const LoadResult& end) {
				result.success = end.success;
				result.errorMessage = end.errorMessage;
			});
		} catch (const std::exception& error) {
			engine::logError(std::string("loading the player's data: ") + error.what());
		}
		tell(resultDelegate, result);
	};
	MainController::instance().start(run(loads, resultDelegate, look));
}

void BasePlatform::toShowLoadingProgressView(const LoginCallback& resultDelegate) {
	MainController& main = MainController::instance();
	main.showLoadingProgress({&main, "doCheckUserInfoSucess", doCheckUserInfoSucess}, resultDelegate);
}

void BasePlatform::doCheckUserInfoSucess(const LoginCallback& resultDelegate, const LoginResult& result) {
	tell(resultDelegate, result);
}
