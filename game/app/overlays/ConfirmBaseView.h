#pragma once

#include "game/app/Toolkit.h"

using OkHandler = Handler<>;
using CancelHandler = Handler<>;

// What the dialogs have in common: a question with two buttons or a message with one, and who hears of the answer.
class ConfirmBaseView : public Component {
public:
	static constexpr int OUT_SCREEN_HEIGHT = 1200; // where a closed dialog is parked
	static constexpr char SPRITE_SEPERATE = '~';   // around the name of an icon in a message
	static constexpr const char* cashSprite = "~cash_coin~";

	void showConfirm(const std::string& message, OkHandler ok, CancelHandler cancel = {});
	void showConfirm(const std::string& message, const std::string& okMessage, const std::string& cancelMessage,
		OkHandler ok, CancelHandler cancel = {});
	void showAlert(const std::string& message);
	void showAlert(const std::string& message, const std::string& okMessage, OkHandler ok = {});

	// The answers. The handlers run once the dialog is closed, so they may open it again.
	void clickOk();
	void clickAlert() { clickOk(); }
	void clickCancel();
	void answerBackKey(); // cancels a question, presses an alert's button

	void removeAllHandler();
	void disableGameobject();
	bool isQuestionOpen() const { return isActive() && confirmView->isActive(); }

protected:
	virtual void initMessage(const std::string& message) = 0;

private:
	BOUND(ConfirmBaseView)

	void show(Node& row, const std::string& message);
	void close(Handlers<>& answer);

	Handlers<> delegates;
	Handlers<> cancelDelegates;
	Ref<Label> okLabel;
	Ref<Label> cancelLabel;
	Ref<Label> alertLabel;
	Ref<Node> alertView;   // the row with one button
	Ref<Node> confirmView; // the row with two
};
