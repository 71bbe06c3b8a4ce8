#include "game/screens/campaign/LegendMatchChapterController.h"

#include "game/app/services/FingerHint.h"
#include "game/app/services/MusicManager.h"
#include "game/data/SceneParameters.h"
#include "game/data/campaign/LegendChapterDao.h"
#include "game/data/campaign/UserLegendChapterDao.h"
#include "game/data/campaign/UserLegendTollgateDao.h"
#include "game/data/config/GameDataDao.h"
#include "game/screens/campaign/ChapterCellPrefabController.h"

#include <algorithm>
#include <cmath>

void LegendMatchChapterController::onStart() {
	scrollView = pages->get<ScrollView>();
	gameData = DaoManager::gameDataDao->getGameData().value_or(GameData());
	chapters = DaoManager::legendChapterDao->listAllUnlockedChaptersByType(LegendChapter::TYPE_PVE_NORMAL);
	const auto opening = SceneParameters::PVE_CHAPTER_ID != 0
		? DaoManager::userLegendChapterDao->getByChapterId(SceneParameters::PVE_CHAPTER_ID)
		: DaoManager::userLegendChapterDao->getLastUserChapter();
	if (opening) pages->initPosition = cIndex = opening->chapterIndex - 1;
	scrollView->dragEnd.add({this, &LegendMatchChapterController::snap});
	fillPages();
	showSurroundings();
	MusicManager::Instance().changeToPVEBGM();
}

// A page is as wide as the screen.
void LegendMatchChapterController::fillPages() {
	pages->fitCells([this] {
		pages->cellWidth = int(std::ceil(scrollView->width()));
		start("finger", watchList());
	});
	pages->fill<ChapterCellPrefabController>(
		"Prefabs/pveChapterCell", std::ref(chapters),
		[this](ChapterCellPrefabController& page, const LegendChapterView& chapter) {
			page.chapter = chapter;
			page.gameData = gameData;
			page.initCell();
		},
		[this](ChapterCellPrefabController& page) {
			page.get<Widget>()->setSize({float(pages->cellWidth), scrollView->height()});
		});
}

void LegendMatchChapterController::refreshChapterData() {
	chapters = DaoManager::legendChapterDao->listAllUnlockedChaptersByType(LegendChapter::TYPE_PVE_NORMAL);
	pages->refreshCells();
}

std::vector<ChapterCellPrefabController*> LegendMatchChapterController::livePages() const {
	return pages->node().getAllBelow<ChapterCellPrefabController>();
}

void LegendMatchChapterController::onUpdate() {
	closeOnBackKey();
	if (scrollView->isDragged()) hideFingers();
}

// Turning the pages

float LegendMatchChapterController::pagesScrolled() const {
	return std::abs(scrollView->clipOffset.x / float(pages->cellWidth));
}

void LegendMatchChapterController::scrollBy(int delta) {
	const int page = int(std::lround(pagesScrolled())) + delta;
	if (page < 0 || page >= int(chapters.size())) return;
	hideFingers();
	settleOn(page);
}

void LegendMatchChapterController::snap(Vec2 drag) {
	const float place = pagesScrolled();
	const bool turns = std::abs(drag.x) > nextPageThreshold;
	const int page = !turns ? int(std::lround(place)) : int(std::floor(place)) + (drag.x > 0 ? 0 : 1);
	settleOn(std::max(std::min(page, int(chapters.size()) - 1), 0));
}

void LegendMatchChapterController::settleOn(int page) {
	cIndex = page;
	showSurroundings();
	const float start = scrollView->node().position().x + scrollView->clipOffset.x;
	scrollView->springTo({start - float(page * pages->cellWidth), scrollView->node().position().y}, 20,
		{this, &LegendMatchChapterController::checkFinger});
}

void LegendMatchChapterController::showSurroundings() {
	landscape->setSprite("landscape_" + std::to_string(cIndex + 1));
	preButton->setActive(cIndex > 0);
	nextButton->setActive(cIndex + 1 < int(chapters.size()));
}

// The finger that shows new players the next opponent

Routine LegendMatchChapterController::watchList() {
	co_await nextFrame();
	needShowFinger = needsFinger();
	while (!pages->initComplete()) co_await seconds(0.5);
	checkFinger();
}

void LegendMatchChapterController::checkFinger() {
	const auto last = DaoManager::userLegendTollgateDao->getLastLegendTollgate();
	if (!needShowFinger || !last) return;
	for (ChapterCellPrefabController* page : livePages())
		page->showFinger(page->chapter.id == last->chapterId && page->chapter.chapterIndex == cIndex + 1);
}

void LegendMatchChapterController::hideFingers() {
	for (ChapterCellPrefabController* page : livePages()) page->showFinger(false);
}
