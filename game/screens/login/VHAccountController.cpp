#include "game/screens/login/VHAccountController.h"

#include "game/app/MainController.h"
#include "game/data/device/AccountDao.h"
#include "game/data/rules/Credentials.h"
#include "game/platform/PlatformManager.h"

#include "engine/core/Log.h"

namespace {

void refuse(const std::string& textKey) {
	MainController::instance().showToastMessage(interfaceText(textKey));
}

} // namespace

void VHAccountController::doRegistOrLogin(const std::string&) {
	setActive(true);
	const auto account = DaoManager::accountDao->getAccount();
	signOutButton->setActive(account && !account->username.empty());
	showForm(loginLayer);
}

void VHAccountController::doLogin() {
	const std::string& username = loginUsernameInput->text();
	const std::string& password = loginPwdInput->text();
	if (username.empty()) return refuse("login.needUsername");
	if (password.empty()) return refuse("login.error.needPwd");
	PlatformManager::getPlatformVh().doLogin(loginCallback, username, password, "");
}

void VHAccountController::doRegist() {
	const std::string& username = registUsernameInput->text();
	const std::string& password = registPwdInput->text();
	const std::string& confirmation = registConfirmPwdInput->text();
	if (const std::string wrong = wrongAccount(username, password, confirmation); !wrong.empty()) return refuse(wrong);
	PlatformManager::getPlatformVh().doRegistAndLogin(loginCallback, username, password, confirmation);
}

Routine VHAccountController::doChangePassword() {
	const std::string username = changeUsernameInput->text();
	const std::string oldPassword = changeOldPwdInput->text();
	const std::string newPassword = changeNewPwdInput->text();
	const std::string confirmation = changeNewConfirmPwdInput->text();
	const std::string wrong = wrongPasswordChange(username, oldPassword, newPassword, confirmation);
	if (!wrong.empty()) {
		refuse(wrong);
		co_return;
	}
	const auto changed = PlatformVH::changePwd(username, oldPassword, newPassword, confirmation);
	co_await changed;
	MainController::instance().showToastMessage(changed->message);
	if (!changed->success) {
		engine::logWarning("error:" + changed->message);
		co_return;
	}
	const auto account = DaoManager::accountDao->getAccount();
	if (account && isSameAddress(account->decryptedUsername(), username))
		DaoManager::accountDao->changeCredentials(username, newPassword);
}

// This device forgets the password, too, and nobody can replace it.
void VHAccountController::askToSignOut() {
	MainController::instance().showConfirm(
		interfaceText("login.account.signOut.ask"), {this, &VHAccountController::signOut});
}

// From now on this device plays without one of the game's own accounts again.
void VHAccountController::signOut() {
	if (auto account = DaoManager::accountDao->getAccount()) {
		account->username = account->password = "";
		DaoManager::accountDao->update(*account);
	}
	MainController::instance().accountText.clear();
	close();
}

void VHAccountController::toChangePwd() {
	for (const auto& input : {loginUsernameInput, loginPwdInput}) input->setText("");
	showForm(changePwdLayer);
	const auto account = DaoManager::accountDao->getAccount();
	if (account && !account->username.empty()) changeUsernameInput->setText(account->decryptedUsername());
}

void VHAccountController::showForm(const Ref<Node>& form) {
	for (const auto& layer : {loginLayer, registLayer, changePwdLayer}) layer->setActive(layer == form);
}

void VHAccountController::doClose() {
	for (const auto& input :
		{loginUsernameInput, loginPwdInput, registUsernameInput, registPwdInput, registConfirmPwdInput,
			changeUsernameInput, changeOldPwdInput, changeNewPwdInput, changeNewConfirmPwdInput})
		input->setText("");
	showForm(nullptr);
	setActive(false);
}
