#include "game/app/display/ButtonChangeUtils.h"

void ButtonChangeUtils::_changeButton(Button& button, const std::string& prefix) {
	button.setLooks(prefix + "_btn_bg");
}

void ButtonChangeUtils::changeToRedButton(Button& button, Label& label, const std::string& labelText, bool hide) {
	_changeButton(button, "red");
	showOrEnableBtn(button, hide);
	label.setText(labelText);
}

void ButtonChangeUtils::changeToNormalButton(Button& button, Label& label, const std::string& labelText, bool hide) {
	_changeButton(button, "yellow");
	showOrEnableBtn(button, hide);
	label.setText(labelText);
}

void ButtonChangeUtils::changeToDisabledButton(Button& button, Label* label, const std::string& labelText, bool hide) {
	_changeButton(button, "gray");
	hideOrDisableBtn(button, hide);
	if (label) label->setText(labelText);
}

void ButtonChangeUtils::showOrEnableBtn(Button& button, bool hide) {
	if (hide)
		button.setActive(true);
	else
		button.setUsable(true);
}

void ButtonChangeUtils::hideOrDisableBtn(Button& button, bool hide) {
	if (hide)
		button.setActive(false);
	else
		button.setUsable(false);
}
