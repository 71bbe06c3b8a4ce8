#pragma once

#include "game/app/PlatformServices.h"

#include <string>

// "login"
class LoginScreen {
public:
	virtual ~LoginScreen() = default;
	virtual void hideNotice() = 0; // the size of the screen has changed
	// The partner's SDK has signed somebody in, or not: "user id|result code".
	virtual void znSdkLoginCallback(const std::string& callbackMsg) = 0;
};
