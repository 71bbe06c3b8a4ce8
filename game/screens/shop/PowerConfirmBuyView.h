#pragma once

#include "game/screens/shop/PowerPage.h"

#include <optional>

// Sells one drink after the other; they get dearer over the day.
class PowerConfirmBuyView : public PowerPage {
public:
	void init(bool isPvePower);
	void initView(); // from the player's current data

private:
	BIND(PowerConfirmBuyView, okButtonObject, continueBuyButtonObject)
	HANDLERS(PowerConfirmBuyView, clickBuy)

	void showButton(bool boughtOne);
	Routine clickBuy();

	std::int64_t costPrice = 0;
	Ref<Button> okButtonObject;
	Ref<Button> continueBuyButtonObject; // in its place after the first purchase
};
