#include "game/app/overlays/ConfirmBaseView.h"

BOUND_MEMBERS(ConfirmBaseView, okLabel, cancelLabel, alertLabel, alertView, confirmView)
BOUND_HANDLERS(ConfirmBaseView, clickOk, clickAlert, clickCancel)

void ConfirmBaseView::showConfirm(const std::string& message, OkHandler ok, CancelHandler cancel) {
	showConfirm(message, interfaceText("common.yes"), interfaceText("common.no"), ok, cancel);
}

void ConfirmBaseView::showConfirm(const std::string& message, const std::string& okMessage,
	const std::string& cancelMessage, OkHandler ok, CancelHandler cancel) {
	okLabel->setText(okMessage);
	cancelLabel->setText(cancelMessage);
	show(*confirmView, message);
	if (ok) delegates.add(ok);
	if (cancel) cancelDelegates.add(cancel);
}

void ConfirmBaseView::showAlert(const std::string& message) {
	showAlert(message, interfaceText("common.confirm"));
}

void ConfirmBaseView::showAlert(const std::string& message, const std::string& okMessage, OkHandler ok) {
	// An open question doesn't get its "yes" from the alert's button.
	if (isQuestionOpen()) clickCancel();
	alertLabel->setText(okMessage);
	show(*alertView, message);
	if (ok) delegates.add(ok);
}

void ConfirmBaseView::show(Node& row, const std::string& message) {
	alertView->setActive(&row == alertView.get());
	confirmView->setActive(&row == confirmView.get());
	setActive(true);
	initMessage(message);
	engine::Touch::current().expectScreen();
}

void ConfirmBaseView::clickOk() {
	close(delegates);
}

void ConfirmBaseView::clickCancel() {
	close(cancelDelegates);
}

void ConfirmBaseView::answerBackKey() {
	if (isQuestionOpen())
		clickCancel();
	else
		clickAlert();
}

void ConfirmBaseView::close(Handlers<>& answer) {
	const Handlers<> handlers = std::exchange(answer, {});
	removeAllHandler();
	if (isActive()) engine::Touch::current().expectFirstLook(); // another price may lie below
	disableGameobject();
	handlers();
}

void ConfirmBaseView::removeAllHandler() {
	delegates.clear();
	cancelDelegates.clear();
}

void ConfirmBaseView::disableGameobject() {
	const Vec3 place = node().position();
	node().setPosition({place.x, OUT_SCREEN_HEIGHT, place.z});
	setActive(false);
}
