#include "game/screens/club/ConsortiumPage.h"

#include "game/app/MainController.h"
#include "game/app/VHConstanString.h"
#include "game/app/overlays/HelpView.h"
#include "game/app/services/RedPointUtil.h"

namespace {
constexpr const char* pages[] = {VHConstanString::VIEW_CONSORTIUM_REWARD, VHConstanString::VIEW_CONSORTIUM_SPONSOR};
}

void ConsortiumPage::onStart() {
	tabs->choose(viewName == pages[1] ? 1 : 0);
	tabs->change.add({this, &ConsortiumPage::changePage});
}

void ConsortiumPage::markTabs() {
	tabs->mark(0, RedPointUtil::showConsortiumRewardRedPoint());
	tabs->mark(1, RedPointUtil::showConsortiumSponsorRedPoint());
}

// Whoever waits for this page to close waits for the other one too.
void ConsortiumPage::changePage(int tab) {
	MainController& main = MainController::instance();
	const Handlers<> closed = _closeHandler;
	_clickClose();
	if (main.popView(pages[tab])) main.currentView()->_closeHandler = closed;
}

void ConsortiumPage::clickBook() {
	MainController::instance().showHelpView(RuleTypeView::CONSORTIUM);
}
