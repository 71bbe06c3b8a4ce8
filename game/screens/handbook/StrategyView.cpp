#include "game/screens/handbook/StrategyView.h"

#include "game/data/config/GuideDao.h"
#include "game/data/config/GuideTabDao.h"
#include "game/screens/handbook/StrategyDetailCell.h"

void StrategyView::onStart() {
	chapters = DaoManager::guideTabDao->listRecords();
	std::vector<std::string> names;
	for (const GuideTab& chapter : chapters) names.push_back(chapter.localizedTabName());
	tabs->setTabs(names);
	tabs->change.add({this, &StrategyView::selectTab});
	if (!chapters.empty()) selectTab(0);
}

void StrategyView::selectTab(int tab) {
	resetTable(*detailTable);
	for (const Guide& guide : DaoManager::guideDao->listByTabId(chapters[std::size_t(tab)].id))
		Layout::create<StrategyDetailCell>("Prefabs/strategyDetailCell", &detailTable->node()).init(guide);
	detailTable->arrange();
	detailScrollView->resetPosition();
}
