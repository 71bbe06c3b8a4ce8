#include "game/screens/home/SettingView.h"

#include "game/app/MainController.h"
#include "game/app/VHConstanString.h"
#include "game/app/services/MusicManager.h"
#include "game/data/App.h"
#include "game/data/device/AccountDao.h"
#include "game/data/device/ChannelUtil.h"
#include "game/data/device/VHSettingDao.h"
#include "game/data/player/UserDao.h"
#include "game/net/Answer.h"
#include "game/net/Net.h"
#include "game/net/responses/Payment.h"
#include "game/platform/PlatformManager.h"

#include "engine/core/Log.h"

using engine::toText;

namespace {

void showSwitch(Button& button, bool on) {
	button.setLooks(on ? "switch_on" : "switch_off");
}

} // namespace

void SettingView::setUp() {
	const auto& server = Net::Instance().currentServer;
	serverLabel->setText(server ? server->name : "");
	setting = DaoManager::vhSettingDao->getSetting().value_or(VHSetting::createInstance());
	showSwitch(*musicEffectButton, setting.musicEffect);
	showSwitch(*musicButton, setting.music);
	showSwitch(*msgNotifyButton, setting.msgNotify);

	// Only an account that came without a name can still be given one.
	const auto account = DaoManager::accountDao->getAccount();
	const bool canBind = account && (account->isUserVH() || account->isUserZN()) && account->username.empty();
	bindingAccountButton->setUsable(canBind);
	const bool hasName = account && !account->username.empty();
	bindingAccountButtonLabel->setText(interfaceText(canBind ? "setting.bind.account"
			: hasName                                        ? "setting.binded.account"
															 : "setting.device.account"));

	const auto user = DaoManager::userDao->currentUser();
	const bool wasTested = (user && user->platform == BasePlatform::PLATFORM_ZN) ||
		ChannelUtil::isChannelExtraStore() || ChannelUtil::isChannel000023();
	rebateObj->setActive(App::sharedApp.rebateLinkEnabled && wasTested);
	exchangeBtnObj->setActive(App::sharedApp.exchangeLinkEnabled);
}

void SettingView::answerBackKey() {
	if (exchangeDialogObj->isActive())
		cancelExchange();
	else if (rebateReawrdConfirmViewObj->isActive())
		closeRebateRewardConfirmView();
	else
		_clickClose();
}

// The switches

void SettingView::flip(bool VHSetting::*option, Button& button) {
	setting.*option = !(setting.*option);
	showSwitch(button, setting.*option);
	DaoManager::vhSettingDao->update(setting);
}

void SettingView::switchMusciEffect() {
	flip(&VHSetting::musicEffect, *musicEffectButton);
}

void SettingView::switchMusic() {
	flip(&VHSetting::music, *musicButton);
	MusicManager::Instance().switchBGMOption(setting.music);
}

void SettingView::switchMsgNotify() {
	flip(&VHSetting::msgNotify, *msgNotifyButton);
	PlatformServices::current().updatePushStatus(setting.msgNotify);
}

// The account

void SettingView::bindingAccount() {
	const auto account = DaoManager::accountDao->getAccount();
	if (!account) return;
	if (account->isUserVH())
		MainController::instance().popView(VHConstanString::VIEW_BINDING_ACCOUNT, {this, &SettingView::setUp});
	else if (account->isUserZN())
		PlatformManager::getPlatformZN().doSdkLogin({this, &SettingView::bindZnAccountCallback});
}

void SettingView::bindZnAccountCallback(const std::string& callbackMsg) {
	const auto user = PlatformZN::signedInUser(callbackMsg);
	if (!user) return;
	znUserId = *user;
	start(PlatformManager::getPlatformZN().bindZnAccount(znUserId, {this, &SettingView::znAccountBound}));
}

void SettingView::znAccountBound() {
	DaoManager::accountDao->changeCredentials(znUserId, "");
	changeAccount();
}

void SettingView::changeAccount() {
	engine::logInfo("changeAccount");
	PlatformManager::currentPlatform().doLogout();
}

void SettingView::reloadUserData() {
	PlatformManager::currentPlatform().loadUserData({}, true);
}

// Gift codes

void SettingView::clickExchangeButton() {
	exchangeInput->setText("");
	exchangeDialogObj->setActive(true);
}

Routine SettingView::toExchangeGift() {
	if (exchangeInput->text().empty()) co_return;
	Answer<VHResponse> exchanged(Net::URL_EXCHANGE_REWARD_CODE, {{"giftPackageCode", exchangeInput->text()}});
	co_await exchanged;
	exchangeDialogObj->setActive(false);
	if (!exchanged->success) co_return;
	// The refresh brings the goods.
	MainController& main = MainController::instance();
	main.showAlert(exchanged->message, interfaceText("common.confirm"),
		{&main, "refresh", [] { PlatformManager::currentPlatform().refreshUserInfo({}); }});
}

// The refund after a test season

void SettingView::clickRebate4Test() {
	MainController::instance().showConfirm(
		interfaceText("setting.rebat.success.msg"), {this, &SettingView::askForRebate});
}

Routine SettingView::askForRebate() {
	Answer<Rebate4TestResponse> rebate(Net::URL_REBATE_4_TEST);
	co_await rebate;
	if (!rebate->success) co_return;
	rebateReawrdConfirmViewObj->setActive(true);
	rebateRewardAmountLabel->setText(toText(rebate->data.amount));
}
