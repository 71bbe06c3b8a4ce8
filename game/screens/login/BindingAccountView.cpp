#include "game/screens/login/BindingAccountView.h"

#include "game/app/MainController.h"
#include "game/data/database/DaoManager.h"
#include "game/data/device/AccountDao.h"
#include "game/data/rules/Credentials.h"
#include "game/net/Net.h"
#include "game/net/VHHttpRequest.h"
#include "game/platform/PlatformUtil.h"

#include "engine/core/Log.h"
#include "engine/device/Device.h"

void BindingAccountView::onStart() {
	const auto account = DaoManager::accountDao->getAccount();
	vhBindingLayer->setActive(account && account->isUserVH());
}

void BindingAccountView::bindingAccount() {
	const std::string& username = usernameInput->text();
	const std::string& password = passwordInput->text();
	const std::string& confirmation = confirmPasswordInput->text();
	const std::string wrong = wrongAccount(username, password, confirmation);
	if (!wrong.empty()) return MainController::instance().showToastMessage(interfaceText(wrong));

	FormFields form{
		{"vendorId", engine::Device::id()},
		{"username", username},
		{"password", password},
		{"confirmPassword", confirmation},
		{"osType", PlatformUtil::OsType()},
	};
	VHHttpRequest<VHResponse>(Net::URL_BINDING_ACCOUNT, std::move(form), true,
		{this, "bound", [=, this](const VHResponse& answer) { bound(answer, username, password); }})
		.send();
}

void BindingAccountView::bound(const VHResponse& answer, const std::string& username, const std::string& password) {
	if (!answer.success) return engine::logWarning("binding account error : " + answer.message);
	engine::logInfo("binding account success");
	MainController::instance().showToastMessage(answer.message);
	DaoManager::accountDao->changeCredentials(username, password);
	_clickClose();
}
