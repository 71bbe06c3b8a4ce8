#include "game/screens/login/BindingAccountView.h"

#include "game/app/MainController.h"
#include "game/data/device/AccountDao.h"
#include "game/data/rules/Credentials.h"
#include "game/net/Answer.h"
#include "game/net/Net.h"
#include "game/platform/PlatformUtil.h"

#include "engine/core/Log.h"
#include "engine/device/Device.h"

void BindingAccountView::onStart() {
	const auto account = DaoManager::accountDao->getAccount();
	vhBindingLayer->setActive(account && account->isUserVH());
}

Routine BindingAccountView::bindingAccount() {
	const std::string username = usernameInput->text();
	const std::string password = passwordInput->text();
	const std::string confirmation = confirmPasswordInput->text();
	const std::string wrong = wrongAccount(username, password, confirmation);
	if (!wrong.empty()) {
		MainController::instance().showToastMessage(interfaceText(wrong));
		co_return;
	}

	FormFields form{
		{"vendorId", engine::Device::id()},
		{"username", username},
		{"password", password},
		{"confirmPassword", confirmation},
		{"osType", PlatformUtil::OsType()},
	};
	Answer<VHResponse> bound(Net::URL_BINDING_ACCOUNT, std::move(form));
	co_await bound;
	if (!bound->success) {
		engine::logWarning("binding account error : " + bound->message);
		co_return;
	}
	engine::logInfo("binding account success");
	MainController::instance().showToastMessage(bound->message);
	DaoManager::accountDao->changeCredentials(username, password);
	_clickClose();
}
