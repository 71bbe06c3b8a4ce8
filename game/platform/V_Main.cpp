#include "game/platform/V_Main.h"

#include "game/app/MainController.h"
#include "game/app/VHConstanString.h"
#include "game/app/roles/HomeScreen.h"
#include "game/app/roles/LoginScreen.h"
#include "game/platform/ActionHelper.h"
#include "game/platform/PlatformUtil.h"
#include "game/platform/ThreadDispatcherUtils.h"

#include "engine/core/Log.h"

namespace {

void notPaid(const std::string& message) {
	PlatformUtil::CAN_PAY = true;
	MainController::instance().showToastMessage(message);
}

void sizedChange() {
	MainController& main = MainController::instance();
	if (auto* login = main.currentViewAs<LoginScreen>()) return login->hideNotice();
	if (!main.currentView() || main.currentView()->viewName != VHConstanString::VIEW_APP_NEWS) return;
	main.currentView()->_clickClose();
	if (auto* home = main.currentViewAs<HomeScreen>()) home->clickNews();
}

void handle(InterOpCommand command, const std::string& message) {
	MainController& main = MainController::instance();
	switch (command) {
	case InterOpCommand::InitCallBack:
		return main.channelInitCallback("KTSDK");
	case InterOpCommand::LoginCallBack:
		return V_Main::LoginCallBack(message);
	case InterOpCommand::PayFailCallBack:
		return notPaid(interfaceText("recharge.failed.standard"));
	case InterOpCommand::PaySuccessCallBack:
		main.channelPayCallback("0");
		PlatformUtil::CAN_PAY = true;
		return;
	case InterOpCommand::PayDataErrorCallBack:
		return notPaid("data error!");
	case InterOpCommand::PayCancelCallBack:
		return notPaid("Cancel payment!");
	case InterOpCommand::RemarkCallBack:
		return engine::logInfo(message);
	case InterOpCommand::SizedChange:
		return sizedChange();
	}
}

} // namespace

void V_Main::Fun_OnReceiveNativeMessage(std::int32_t messageID, const std::string& message) {
	ThreadDispatcherUtils::Instance().Enqueue(
		[command = InterOpCommand(std::uint8_t(messageID)), message] { handle(command, message); });
}

void V_Main::LoginCallBack(const std::string& message) {
	ActionHelper::QueueOnMainThread(
		[message](const std::any&) { MainController::instance().channelLoginMessage(message); });
}
