#pragma once

#include "game/screens/shop/PowerPage.h"

// Offers to use a drink that the player has, or leads to the page where he buys one.
class PowerConfirmUseView : public PowerPage {
public:
	void init(bool isPvePower, Handler<std::int32_t> callBack);
	void initView(); // as the player's data are now

private:
	BIND(PowerConfirmUseView, okButtonObject, buyButtonObject)
	HANDLERS(PowerConfirmUseView, clickUse, clickBuy)

	Routine clickUse();
	void clickBuy() { toBuyView(remainBuyTimes); }

	Handlers<std::int32_t> toBuyView; // with how many he may still buy today
	Ref<Button> okButtonObject;
	Ref<Button> buyButtonObject;
};
