#pragma once

#include "game/app/DialogView.h"
#include "game/app/roles/PowerDialog.h"
#include "game/screens/shop/PowerConfirmBuyView.h"
#include "game/screens/shop/PowerConfirmUseView.h"

// Refills energy: one page uses a drink, and leads to another that sells them.
class PowerConfirmView : public DialogView, public PowerDialog {
public:
	void initView(bool isPvePower) override;
	void refreshAfterReload() override;

private:
	BIND(PowerConfirmView, useView, buyView)
	HANDLERS(PowerConfirmView, goBackTouUseView)

	void toBuyView(std::int32_t remainBuyTime);
	void goBackTouUseView() { initView(isPvePower); }

	bool isPvePower = true;
	Ref<PowerConfirmUseView> useView;
	Ref<PowerConfirmBuyView> buyView;
};
