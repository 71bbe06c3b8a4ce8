#include "game/platform/StorePurchases.h"

#include "game/app/MainController.h"
#include "game/app/VHConstanString.h"
#include "game/data/App.h"
#include "game/data/device/ApplePaymentDao.h"
#include "game/data/player/UserDao.h"
#include "game/net/Answer.h"
#include "game/net/Net.h"

#include "engine/core/Log.h"

#include <algorithm>
#include <array>
#include <string_view>

namespace {

std::int64_t currentUserId() {
	const auto user = DaoManager::userDao->currentUser();
	return user ? user->id : 0;
}

// A purchase may have been made before anybody had logged in.
void giveToCurrentUser(ApplePayment& payment) {
	if (payment.userId != 0) return;
	payment.userId = currentUserId();
	DaoManager::applePaymentDao->deleteByReceipt(payment.receipt);
	DaoManager::applePaymentDao->insert(payment);
}

bool mayInterrupt() {
	constexpr std::array<std::string_view, 3> match{
		VHConstanString::VIEW_QIUCHANG, VHConstanString::VIEW_GAME_READY, VHConstanString::VIEW_GAME_HALF};
	const MainController& main = MainController::instance();
	return currentUserId() != 0 && main.currentView() && !main.currentViewAs<NoRefreshView>() &&
		std::ranges::find(match, main.currentView()->viewName) == match.end();
}

} // namespace

void StorePurchases::applePaySuccess(const std::string& receipt) {
	ApplePayment payment = DaoManager::applePaymentDao->getByReceipt(receipt).value_or(ApplePayment(0, receipt));
	giveToCurrentUser(payment);
	if (payment.userId != 0) MainController::instance().start(_applePayNotify(payment));
}

void StorePurchases::applePayFailed(const std::string& msg) {
	engine::logWarning(">>>>>>>>apple pay failed : " + msg);
}

engine::Routine StorePurchases::_applePayNotify(ApplePayment payment) {
	Answer<VHResponse> answer(Net::URL_APPLE_PAY_NOTIFY,
		{{"userId", engine::toText(payment.userId)}, {"receipt", payment.receipt},
			{"osVersion", App::sharedApp.osVersion}, {"idfa", App::sharedApp.idfa}},
		Veil::none);
	co_await answer;
	if (answer->success) {
		accepted(payment);
	} else {
		payment.recordNext();
		DaoManager::applePaymentDao->update(payment);
	}
}

void StorePurchases::accepted(const ApplePayment& payment) {
	MainController& main = MainController::instance();
	main.showToastMessage(interfaceText("recharge.success"));
	DaoManager::applePaymentDao->deleteByReceipt(payment.receipt);
	if (payment.userId != currentUserId()) return;
	PlatformServices::current().refreshUserInfo({&main, "refreshed", [&main](const LoginResult&) {
													 if (main.currentView()) main.currentView()->refreshAfterReload();
												 }});
}

engine::Routine StorePurchases::_applePayNotifyLoop() {
	while (true) {
		co_await seconds(120);
		if (!mayInterrupt()) continue;
		for (ApplePayment& payment : DaoManager::applePaymentDao->listAll()) {
			giveToCurrentUser(payment);
			MainController::instance().start(_applePayNotify(payment));
		}
	}
}
