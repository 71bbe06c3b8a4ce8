#include "game/app/BaseController.h"

#include "game/app/MainController.h"
#include "game/app/VHConstanString.h"
#include "game/app/overlays/ConfirmViewWIthSpriteView.h"
#include "game/app/overlays/DescriptionView.h"
#include "game/app/overlays/HelpView.h"
#include "game/app/overlays/LoadingViewScript.h"
#include "game/app/overlays/ScrollMessageViewScript.h"
#include "game/app/overlays/VHToastAnimation.h"
#include "game/app/roles/FightCapacityChange.h"
#include "game/app/roles/PowerDialog.h"
#include "game/net/Net.h"
#include "game/net/VHResponse.h"

#include "engine/core/Log.h"

BOUND_MEMBERS(BaseController, loadingView2, toast, descriptionView, confirmViewWIthSpriteView, helpView,
	scrollMessageView, cameraObject)
BOUND_HANDLERS(BaseController)

const std::string& BaseController::lastToast() const {
	return toast->lastMessage();
}
void BaseController::showToastMessage(const std::string& message) {
	if (!message.empty()) toast->showToastMessage(message);
}

int BaseController::showVeil(Veil::Look look) {
	switch (look) {
	case Veil::rankPair:
		return loadingView2->showRankPair();
	case Veil::remainActive:
		return loadingView2->showRemainActive();
	default:
		return loadingView2->show();
	}
}
void BaseController::hideVeil(int number) {
	if (!loadingView2 || !isVeiled()) return;
	loadingView2->hide(number);
	if (!isVeiled()) engine::Touch::current().expectDoubleTap();
}

bool BaseController::isVeiled() const {
	return loadingView2->isActive();
}

void BaseController::showAlert(const std::string& message) {
	showAlert(message, interfaceText("common.confirm"));
}
void BaseController::showAlert(const std::string& message, const std::string& okMessage, Handler<> ok) {
	if (toast->lastMessage() == message) toast->setActive(false); // it would cover the same words
	dialog().showAlert(message, okMessage, ok);
}
void BaseController::showConfirm(const std::string& message, Handler<> ok, Handler<> cancel) {
	dialog().showConfirm(message, ok, cancel);
}
void BaseController::showConfirm(const std::string& message, const std::string& okMessage,
	const std::string& cancelMessage, Handler<> ok, Handler<> cancel) {
	dialog().showConfirm(message, okMessage, cancelMessage, ok, cancel);
}

void BaseController::showDescription(
	const std::string& title, const std::string& preDesc, const std::string& desc, const std::string& picture) {
	descriptionView->showDescription(title, preDesc, desc, picture);
}
void BaseController::hideDescription() {
	descriptionView->clickHide();
}
void BaseController::showHelpView(const std::string& ruleName) {
	helpView->show(ruleName);
}

void BaseController::checkCanShowScrollMessage() {
	scrollMessageView->checkCanShowMessage();
}
void BaseController::startReceiveScrollMessage() {
	scrollMessageView->startReceiveMessage();
}

void BaseController::showFightCapacityChangeAnimation(std::int32_t preCapacity, std::int32_t finalCapacity) {
	if (Node* before = cameraObject->find("fightCapacityChangeAnimatiion")) {
		if (finalCapacity == shownCapacity) return; // two answers of the same moment tell of the same change
		before->destroy();                          // two numbers would overlap
	}
	shownCapacity = finalCapacity;
	Node& animation = Layout::create("Prefabs/fightCapacityChangeAnimatiion", cameraObject.get());
	const auto& guide = MainController::instance().tutorialController;
	if (guide && guide->isDoingTask()) animation.setPosition({0, -216}); // below the guide's words
	if (auto* change = animation.get<FightCapacityChange>()) change->initAnimationView(preCapacity, finalCapacity);
}

void BaseController::showPowerConfirmView(bool isPvePower) {
	MainController& main = MainController::instance();
	if (auto* dialog = main.popViewAs<PowerDialog>(VHConstanString::VIEW_POWER_CONFIRM)) dialog->initView(isPvePower);
}

void BaseController::changeAccount() {
	MainController& main = MainController::instance();
	if (main.tutorialController && main.tutorialController->isEnabled()) main.closeTutorial();
	helpView->clickClose();
	main.gotoView(VHConstanString::VIEW_LOGIN);
}

void BaseController::resetGridPanelPosition(Node& dragObject, float panelLeftPosition, float panelTopPosition) {
	if (auto* scrollView = dragObject.getAbove<ScrollView>())
		scrollView->springTo({panelLeftPosition, panelTopPosition}, 100);
}

void BaseController::responseError(std::int32_t code, const std::string& message) {
	MainController& main = MainController::instance();
	switch (code) {
	case VHResponse::CODE_FAILED:
		return showToastMessage(message);
	case VHResponse::CODE_FAILED_TO_LOGIN:
		if (main.currentView() && main.currentView()->viewName == VHConstanString::VIEW_LOGIN) return;
		engine::logInfo(">>>relogin");
		Net::clearAllCookies();
		PlatformServices::current().doLogout();
		if (!message.empty()) showAlert(message);
		return;
	case VHResponse::CODE_FAILED_CASH_NOT_ENOUGH:
		return showConfirm(interfaceText("common.notEnoughCash"), {&main, &MainController::gotoRecharge});
	case VHResponse::CODE_FAILED_PACKAGE_FULL:
		main.popView(VHConstanString::VIEW_PACKAGE_FULL);
		return;
	case VHResponse::CODE_FAILED_PVE_POWER_NOT_ENOUGH:
		return showPowerConfirmView(true);
	case VHResponse::CODE_FAILED_PVP_POWER_NOT_ENOUGH:
		return showPowerConfirmView(false);
	case VHResponse::CODE_FAILED_LEVEL_LIMIT:
		return showAlert(message);
	default:
		return; // the sender alone decides
	}
}
