#include "game/screens/campaign/ChapterCellPrefabController.h"

#include "game/app/MainController.h"
#include "game/app/VHConstanString.h"
#include "game/data/campaign/LegendTollgateDao.h"
#include "game/data/campaign/UserLegendTollgateDao.h"
#include "game/data/rules/ChapterBox.h"
#include "game/screens/campaign/ChapterRewardView.h"
#include "game/screens/campaign/TollgatePrefabController.h"

void ChapterCellPrefabController::onCreate() {
	map->arranged.add({this, &ChapterCellPrefabController::bendRoad});
}

void ChapterCellPrefabController::initCell() {
	landscape->setSprite("landscape_" + std::to_string(chapter.chapterIndex));
	titleSprite->setSprite("title_" + std::to_string(chapter.chapterIndex));
	titleSprite->useNaturalSize();
	showBoxes();
	start("tollgates", fillMap());
}

void ChapterCellPrefabController::showBoxes() {
	scoreLabel->setText(std::to_string(chapter.score));
	for (int i = 0; i < ChapterBox::COUNT; ++i) {
		const ChapterBox box(chapter, gameData, i);
		const std::size_t place = std::size_t(i);
		const bool received = !chapter.locked && box.received;
		boxStars[place]->setText(std::to_string(box.stars));
		emptyBoxes[place]->setActive(received);
		fullBoxes[place]->setActive(!received && box.full);
		normalBoxes[place]->setActive(!received && !box.full);
		if (place < steps.size()) steps[place]->color = received || box.full ? Color(1, 1, 1) : Color::hex(0x4A6C8C);
	}
}

Routine ChapterCellPrefabController::fillMap() {
	map->node().destroyChildren();
	const auto current = DaoManager::userLegendTollgateDao->getLastLegendTollgate();
	std::vector<LegendTollgateView> tollgates = DaoManager::legendTollgateDao->listAll(chapter.id);
	co_await nextFrame();
	std::size_t currentPlace = 0;
	for (std::size_t i = 0; i < tollgates.size(); ++i) {
		LegendTollgateView& tollgate = tollgates[i];
		tollgate.hard = (i + 1) % std::size_t(map->perLine) == 0;
		const bool isCurrent =
			current && current->chapterId == tollgate.chapterId && current->tollgateIndex == tollgate.tollgateIndex;
		Layout::create<TollgatePrefabController>("Prefabs/pveChapterTollgate", &map->node()).init(tollgate, isCurrent);
		if (isCurrent) currentPlace = i;
	}
	map->arrange();
	if (Node* place = map->node().child(currentPlace))
		finger->setPosition(finger->parent()->toLocal(place->worldPosition()));
	co_await nextFrame();
}

// The road winds: every other row runs backwards.
void ChapterCellPrefabController::bendRoad() {
	for (Node* place : map->node().children())
		if (place->index() / std::size_t(map->perLine) % 2 == 1)
			place->setPosition({-place->position().x, place->position().y});
}

void ChapterCellPrefabController::showFinger(bool shows) {
	finger->setActive(shows);
}

void ChapterCellPrefabController::openReward(int index) {
	// Tells the screen, not this page: by then the page may show another chapter, or be gone.
	MainController& main = MainController::instance();
	if (auto* dialog = main.popViewAs<ChapterRewardView>(
			VHConstanString::VIEW_CHAPTER_REWARD, {main.currentView(), &BaseView::refreshAfterReload})) {
		dialog->chapter = chapter;
		dialog->rewardIndex = index;
	}
}
