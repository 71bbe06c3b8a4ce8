#pragma once

#include "game/app/DialogView.h"

// Links the team on this device to an address and a password, so that other devices can reach it.
class BindingAccountView : public DialogView {
protected:
	void onStart() override;

private:
	BIND(BindingAccountView, vhBindingLayer, usernameInput, passwordInput, confirmPasswordInput)
	HANDLERS(BindingAccountView, bindingAccount)

	Routine bindingAccount();

	Ref<Node> vhBindingLayer; // the form, for players with one of the game's own accounts
	Ref<TextInput> usernameInput, passwordInput, confirmPasswordInput;
};
