#include "game/screens/tasks/TaskBookView.h"

#include "game/app/MainController.h"
#include "game/app/VHConstanString.h"
#include "game/app/services/RedPointUtil.h"

#include <utility>

namespace {

constexpr const char* pages[] = {VHConstanString::VIEW_DAILY_TASK, VHConstanString::VIEW_ACHIEVEMENT};

} // namespace

void TaskBookView::onStart() {
	pageTabs->choose(viewName == pages[1] ? 1 : 0);
	pageTabs->change.add({this, &TaskBookView::turnPage});
	refreshRedPoints();
}

void TaskBookView::refreshRedPoints() {
	pageTabs->mark(0, RedPointUtil::showDailyTaskReward());
	pageTabs->mark(1, RedPointUtil::fetchRedPoint().task);
}

// Whoever has opened the book is told when it closes, whichever page is open then.
void TaskBookView::turnPage(int page) {
	const Handlers<> bookClosed = std::exchange(_closeHandler, {});
	MainController& main = MainController::instance();
	_clickClose();
	if (main.popView(pages[page])) main.currentView()->_closeHandler = bookClosed;
}
