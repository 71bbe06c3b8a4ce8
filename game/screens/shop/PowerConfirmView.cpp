#include "game/screens/shop/PowerConfirmView.h"

#include "game/app/MainController.h"

void PowerConfirmView::initView(bool isPvePower) {
	engine::Touch::current().expectScreen(); // each page has its button where the other's was
	this->isPvePower = isPvePower;
	buyView->setActive(false);
	useView->setActive(true);
	useView->init(isPvePower, {this, &PowerConfirmView::toBuyView});
}

// Another day has other prices, and allows more purchases.
void PowerConfirmView::refreshAfterReload() {
	buyView->isActive() ? buyView->initView() : useView->initView();
}

void PowerConfirmView::toBuyView(std::int32_t remainBuyTime) {
	if (remainBuyTime <= 0) {
		MainController::instance().showAlert(interfaceText("buy.times.up.limit"));
		return _clickClose();
	}
	useView->setActive(false);
	buyView->setActive(true);
	buyView->init(isPvePower);
	engine::Touch::current().expectScreen(); // it asks for cash where the last drink was
}
