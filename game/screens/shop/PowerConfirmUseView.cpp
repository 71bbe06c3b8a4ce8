#include "game/screens/shop/PowerConfirmUseView.h"

#include "game/app/MainController.h"
#include "game/net/Answer.h"
#include "game/net/Net.h"
#include "game/net/responses/Growth.h"

void PowerConfirmUseView::init(bool isPvePower, Handler<std::int32_t> callBack) {
	if (toBuyView.empty()) toBuyView.add(std::move(callBack));
	load(isPvePower);
	initView();
}

void PowerConfirmUseView::initView() {
	showDrink();
	titleLabel->setText(interfaceText("use.power.not.enough", powerName()));
	des->setText(interfaceText("use.power.recover.value", powerName(), prop.restoredPower(), powerName()));
	okButtonObject->setActive(owned != 0);
	buyButtonObject->setActive(owned == 0);
}

Routine PowerConfirmUseView::clickUse() {
	Answer<UsePropResponse> used(Net::URL_USE_PROP, {{"propId", std::to_string(prop.id)}});
	co_await used;
	if (!used->success) co_return;
	PlatformServices::current().submitConsumptionRecord(prop.localizedName(), 2, 2, 1, 0, 0);
	MainController::instance().showToastMessage(interfaceText("use.power.prop.success"));
	initView();
}
