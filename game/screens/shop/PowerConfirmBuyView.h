#pragma once

#include "game/net/TypedResponse.h"
#include "game/screens/shop/PowerPage.h"

#include <optional>

// Sells one drink after the other; they get dearer over the day.
class PowerConfirmBuyView : public PowerPage {
public:
	void init(bool isPvePower);

private:
	BIND(PowerConfirmBuyView, okButtonObject, continueBuyButtonObject)
	HANDLERS(PowerConfirmBuyView, clickBuy)

	void initView();
	void showButton(bool boughtOne);
	void clickBuy();
	void finishBuy(const VhDataChangeResponse& response);

	std::int64_t costPrice = 0;
	Ref<Button> okButtonObject;
	Ref<Button> continueBuyButtonObject; // in its place after the first purchase
};
