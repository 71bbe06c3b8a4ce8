#pragma once

#include "game/screens/shop/PowerPage.h"

// Offers to use a drink that the player has, or leads to the page where one can be bought.
class PowerConfirmUseView : public PowerPage {
public:
	void init(bool isPvePower, Handler<std::int32_t> callBack);
	void initView(); // from the player's current data

private:
	BIND(PowerConfirmUseView, okButtonObject, buyButtonObject)
	HANDLERS(PowerConfirmUseView, clickUse, clickBuy)

	Routine clickUse();
	void clickBuy() { toBuyView(remainBuyTimes); }

	Handlers<std::int32_t> toBuyView; // gets how many can still be bought today
	Ref<Button> okButtonObject;
	Ref<Button> buyButtonObject;
};
