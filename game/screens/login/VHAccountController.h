#pragma once

#include "game/app/PlatformServices.h"
#include "game/app/Toolkit.h"

#include <string>

// The panel of the login screen for the game's own accounts, an address with a password: sign in, register, or change
// the password.
class VHAccountController : public Component {
public:
	LoginCallback loginCallback; // how a login or a registration went

	void doRegistOrLogin(const std::string& accountText); // opens the panel with its login form
	void close() { doClose(); }

private:
	BIND(VHAccountController, loginLayer, registLayer, changePwdLayer, signOutButton, loginUsernameInput, loginPwdInput,
		registUsernameInput, registPwdInput, registConfirmPwdInput, changeUsernameInput, changeOldPwdInput,
		changeNewPwdInput, changeNewConfirmPwdInput)
	HANDLERS(VHAccountController, doLogin, doRegist, doChangePassword, askToSignOut, toLogin, toRegist, toChangePwd,
		close, hide)

	void doLogin();
	void doRegist();
	Routine doChangePassword();
	void askToSignOut();
	void signOut();
	void toLogin() { showForm(loginLayer); }
	void toRegist() { showForm(registLayer); }
	void toChangePwd();
	void hide() { doClose(); }
	void doClose();

	void showForm(const Ref<Node>& form);

	Ref<Node> loginLayer, registLayer, changePwdLayer; // the three forms
	Ref<Button> signOutButton;                         // while somebody is signed in
	Ref<TextInput> loginUsernameInput, loginPwdInput;
	Ref<TextInput> registUsernameInput, registPwdInput, registConfirmPwdInput;
	Ref<TextInput> changeUsernameInput, changeOldPwdInput, changeNewPwdInput, changeNewConfirmPwdInput;
};
