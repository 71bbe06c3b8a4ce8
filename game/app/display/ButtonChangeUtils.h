#pragma once

#include "game/app/Toolkit.h"

// Gives a button the look of what it does now. `hide` says whether an unusable button is hidden or only disabled.
class ButtonChangeUtils {
public:
	static void changeToRedButton(Button& button, Label& label, const std::string& labelText, bool hide);
	static void changeToNormalButton(Button& button, Label& label, const std::string& labelText, bool hide);
	static void changeToDisabledButton(Button& button, Label* label, const std::string& labelText, bool hide);
	static void showOrEnableBtn(Button& button, bool hide);
	static void hideOrDisableBtn(Button& button, bool hide);

private:
	static void _changeButton(Button& button, const std::string& prefix);
};
