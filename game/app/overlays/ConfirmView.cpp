#include "game/app/overlays/ConfirmView.h"

void ConfirmView::initMessage(const std::string& message) {
	messageLabel->setText(message);
	node().setPosition({0, 0});
}
