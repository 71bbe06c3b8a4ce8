#pragma once

#include "game/app/BaseView.h"
#include "game/app/widgets/TabBar.h"

// One of the two pages of the sponsors: what they ask for, and what they pay. Its tabs lead to the other one.
class ConsortiumPage : public BaseView {
protected:
	void onStart() override;
	void markTabs(); // if something waits on them

private:
	BIND(ConsortiumPage, tabs)
	HANDLERS(ConsortiumPage, clickBook)

	void changePage(int tab);
	void clickBook();

	Ref<TabBar> tabs;
};
