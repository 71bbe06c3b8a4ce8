#include "game/app/BaseView.h"

#include "game/app/MainController.h"
#include "game/app/VHConstanString.h"

#include "engine/core/Clock.h"

BOUND_MEMBERS(NoRefreshView)
BOUND_HANDLERS(NoRefreshView)

BaseView::~BaseView() = default;

BOUND_MEMBERS(BaseView, marqueeAt)
BOUND_HANDLERS(BaseView, _clickClose, _clickHome, clickClose, clickHome)

void BaseView::_clickClose() {
	if (isDestroyed()) return;
	MainController& main = MainController::instance();
	_closeHandler();
	if (_isPopView)
		main._removeView(*this);
	else if (!_returnBackView.empty() && !isDestroyed())
		main.gotoView(_returnBackView);
}

void BaseView::_clickHome() {
	MainController& main = MainController::instance();
	if (!main.currentView() || main.currentView()->viewName != VHConstanString::VIEW_WELCOME)
		main.gotoView(VHConstanString::VIEW_WELCOME);
}

void BaseView::closeOnBackKey() {
	const MainController& main = MainController::instance();
	if (engine::Keys::current().wentUp(engine::Key::Escape) && main.currentView() == this && !main.isBackKeyTaken())
		answerBackKey();
}

void BaseView::checkAndroidBackPress() {
	MainController& main = MainController::instance();
	if (!engine::Keys::current().wentDown(engine::Key::Escape) || main.currentView() != this ||
		main.isAnythingToAnswer())
		return;
	const double now = engine::Clock::localTime().totalMilliseconds();
	if (lastQuitMillisecond == 0 || now - lastQuitMillisecond > QUIT_BETWEEN_TIMES) {
		lastQuitMillisecond = now;
		main.showToastMessage(interfaceText("baseView.click.quit"));
		return;
	}
	beforeAppQuit();
	main.recordPlayTime();
	main.quit();
}
