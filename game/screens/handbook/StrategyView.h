#pragma once

#include "game/app/DialogView.h"
#include "game/app/widgets/TabBar.h"
#include "game/data/config/GuideTab.h"

#include <vector>

// The guide to the game: chapters of advice, each piece leading to where it can be followed.
class StrategyView : public DialogView {
protected:
	void onStart() override;

private:
	BIND(StrategyView, tabs, detailScrollView, detailTable)

	void selectTab(int tab);

	std::vector<GuideTab> chapters;
	Ref<TabBar> tabs;
	Ref<ScrollView> detailScrollView;
	Ref<engine::Table> detailTable;
};
