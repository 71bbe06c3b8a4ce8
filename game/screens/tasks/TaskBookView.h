#pragma once

#include "game/app/DialogView.h"
#include "game/app/widgets/TabBar.h"

// Daily tasks and achievements are two pages of one book, with tabs that turn it.
class TaskBookView : public DialogView {
protected:
	void onStart() override;
	void refreshRedPoints(); // of the tabs

private:
	BIND(TaskBookView, pageTabs)

	void turnPage(int page);

	Ref<TabBar> pageTabs;
};
