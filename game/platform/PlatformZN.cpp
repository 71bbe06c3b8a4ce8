#include "game/platform/PlatformZN.h"

#include "game/app/MainController.h"
#include "game/app/roles/LoginScreen.h"
#include "game/data/device/AccountDao.h"
#include "game/net/Answer.h"
#include "game/net/Net.h"
#include "game/net/responses/Payment.h"
#include "game/platform/PartnerSdk.h"
#include "game/platform/PlatformUtil.h"

#include "engine/cipher/Digest.h"
#include "engine/core/Clock.h"
#include "engine/core/Log.h"
#include "engine/core/Text.h"
#include "engine/storage/Settings.h"

std::string PlatformZN::appCode() {
	return engine::Settings::text("partnerAppCode");
}

void PlatformZN::doRegistAndLogin(LoginCallback, const std::string&, const std::string&, const std::string&) {
	MainController& main = MainController::instance();
	doSdkLogin({&main, "znSdkLoginCallback", [&main](const std::string& answer) {
					if (auto* login = main.currentViewAs<LoginScreen>()) login->znSdkLoginCallback(answer);
				}});
}

void PlatformZN::doLogin(LoginCallback resultDelegate, const std::string&, const std::string&, const std::string&) {
	doRegistAndLogin(std::move(resultDelegate), {}, {}, {});
}

void PlatformZN::doSdkLogin(SdkAnswer answered) {
	// Ticks of 100 nanoseconds, and something that can't be guessed.
	loginKey = engine::toText(engine::Clock::localTime().totalMilliseconds() * 10'000) +
		engine::toHex(engine::randomBytes(6)).substr(1);
	MainController::instance().start(
		forgetSession([key = loginKey, answered] { PlatformUtil::znSdkLogin(appCode(), key, answered); }));
}

std::optional<std::string> PlatformZN::signedInUser(const std::string& sdkAnswer) {
	const auto fields = engine::split(sdkAnswer, "|");
	if (fields.size() < 2) {
		MainController::instance().showToastMessage(interfaceText("login.error.unknow"));
		return std::nullopt;
	}
	if (fields[1] == RESULT_SUCCESS) return fields[0];
	engine::logWarning("the partner's SDK has not signed the player in: resultCode=" + fields[1]);
	return std::nullopt;
}

void PlatformZN::loginWithCredentials(LoginCallback resultDelegate, const std::string&, const std::string& userId) {
	logIn({.ticketPage = Net::URL_LOGIN_ZN_SDK,
			  .fields = credentials(userId),
			  .needsLoginCode = true,
			  .accepted =
				  [=](const LoginResponseData& login) {
					  DaoManager::accountDao->changeCredentials(userId, "");
					  PlatformUtil::znIosLogin(login.newUser, login.userId);
				  }},
		std::move(resultDelegate));
}

engine::Routine PlatformZN::bindZnAccount(std::string userId, engine::Handler<> callback) {
	Answer<VHResponse> bound(Net::URL_BINDING_ZN_ACCOUNT_SDK, credentials(userId));
	co_await bound;
	MainController::instance().showToastMessage(bound->message);
	if (bound->success) callback();
}

engine::Routine PlatformZN::pay(std::int64_t rechargeId, std::int32_t rechargeType) {
	MainController& main = MainController::instance();
	Answer<ZnSdkPayResponse> ordered(Net::URL_ZN_SDK_PAY_REQUEST,
		{{"rechargeId", engine::toText(rechargeId)}, {"rechargeType", engine::toText(rechargeType)}});
	co_await ordered;
	if (!ordered->success) co_return main.showAlert(interfaceText("recharge.failed"));
	lastRechargeId = ordered->data.znRechargeRecordId;
	PartnerSdk::Pay(ordered->data.payInfo,
		{&main, "znSdkPayCallback", [this](const std::string& result) { znSdkPayCallback(result); }});
}

void PlatformZN::znSdkPayCallback(const std::string& result) {
	MainController& main = MainController::instance();
	const std::string code = engine::split(result, "|").back();
	if (code == RESULT_FAILED) main.showToastMessage(interfaceText("recharge.failed.standard"));
	if (code == RESULT_SUCCESS) main.start(checkPayment());
}

engine::Routine PlatformZN::checkPayment() {
	Answer<VhDataChangeResponse> checked(
		Net::URL_ZN_CHECK_RESULT, {{"znRechargeRecordId", engine::toText(lastRechargeId)}});
	co_await checked;
	MainController& main = MainController::instance();
	main.showAlert(checked->success ? interfaceText("recharge.success") : checked->message);
	if (checked->success && main.currentView()) main.currentView()->refreshAfterReload();
}

FormFields PlatformZN::credentials(const std::string& userId) const {
	return withDevice({{"userId", userId}, {"loginKey", loginKey}});
}
