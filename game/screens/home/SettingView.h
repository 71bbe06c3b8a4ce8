#pragma once

#include "game/app/DialogView.h"
#include "game/app/PlatformServices.h"
#include "game/data/device/VHSetting.h"

#include <optional>

// The settings: sound, messages, the account and gift codes.
class SettingView : public DialogView {
public:
	void answerBackKey() override;

protected:
	void onStart() override { setUp(); }

private:
	BIND(SettingView, musicEffectButton, musicButton, msgNotifyButton, bindingAccountButton, bindingAccountButtonLabel,
		serverLabel, exchangeDialogObj, exchangeInput, exchangeBtnObj, rebateObj, rebateReawrdConfirmViewObj,
		rebateRewardAmountLabel)
	HANDLERS(SettingView, switchMusciEffect, switchMusic, switchMsgNotify, bindingAccount, changeAccount,
		reloadUserData, clickExchangeButton, cancelExchange, toExchangeGift, clickRebate4Test,
		closeRebateRewardConfirmView)

	void setUp();

	void switchMusciEffect();
	void switchMusic();
	void switchMsgNotify();
	void flip(bool VHSetting::*option, Button& button);

	void bindingAccount();
	void bindZnAccountCallback(const std::string& callbackMsg);
	void znAccountBound();
	void changeAccount(); // logs out, so that another account can log in
	void reloadUserData();

	void clickExchangeButton();
	void cancelExchange() { exchangeDialogObj->setActive(false); }
	Routine toExchangeGift();

	void clickRebate4Test();
	Routine askForRebate();
	void closeRebateRewardConfirmView() { rebateReawrdConfirmViewObj->setActive(false); }

	VHSetting setting;
	std::string znUserId; // of the partner's account that is being linked
	Ref<Button> musicEffectButton, musicButton, msgNotifyButton;
	Ref<Button> bindingAccountButton;
	Ref<Label> bindingAccountButtonLabel;
	Ref<Label> serverLabel;
	Ref<Node> exchangeDialogObj; // where a gift code is typed
	Ref<TextInput> exchangeInput;
	Ref<Node> exchangeBtnObj;
	Ref<Node> rebateObj;                  // the way to the refund after a test season
	Ref<Node> rebateReawrdConfirmViewObj; // and how much it was
	Ref<Label> rebateRewardAmountLabel;
};
