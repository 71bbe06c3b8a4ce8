#include "game/screens/campaign/LegendMatchController.h"

#include "engine/core/Numbers.h"
#include "game/app/MainController.h"
#include "game/app/VHConstanString.h"
#include "game/app/services/FingerHint.h"
#include "game/app/services/MusicManager.h"
#include "game/data/SceneParameters.h"
#include "game/data/campaign/LegendChapterDao.h"
#include "game/data/campaign/UserLegendChapterDao.h"
#include "game/data/config/GameDataDao.h"
#include "game/data/device/ChapterRecordDao.h"
#include "game/data/player/UserDao.h"
#include "game/data/rules/ChapterBox.h"
#include "game/screens/campaign/ChapterPrefabController.h"

namespace {

constexpr float springStrength = 12;

Vec3 placeOf(const LegendChapterView& chapter) {
	return {float(chapter.x), float(chapter.y)};
}

bool hasFullBox(const LegendChapterView& chapter) {
	const auto data = DaoManager::gameDataDao->getGameData();
	for (int i = 0; data && i < ChapterBox::COUNT; ++i)
		if (ChapterBox(chapter, *data, i).canReceive()) return true;
	return false;
}

} // namespace

void LegendMatchController::onStart() {
	MusicManager::Instance().changeToPVEBGM();
	if (const auto user = DaoManager::userDao->currentUser())
		record = DaoManager::chapterRecordDao->getByUserId(user->id);
	blocker->setActive(isPending());

	int shownIndex = 0;
	if (const auto last = DaoManager::userLegendChapterDao->getLastUserChapter()) {
		const auto before = DaoManager::userLegendChapterDao->getOldLastUserChapter().value_or(*last);
		newest = placeOf(*last);
		previous = placeOf(before);
		newestIndex = last->chapterIndex;
		shownIndex = isPending() ? before.chapterIndex : newestIndex;
	}
	for (const LegendChapterView& chapter :
		DaoManager::legendChapterDao->listAllChaptersByType(LegendChapter::TYPE_PVE_NORMAL)) {
		auto& icon = Layout::create<ChapterPrefabController>("Prefabs/pveChapter", chapters.get());
		icon.init(chapter, shownIndex >= chapter.chapterIndex, {this, &LegendMatchController::gotoLegendChapter});
		icon.showFullBox(hasFullBox(chapter));
		allChapters.emplace_back(&icon);
	}
	if (newestIndex > 0) start("scroll", scrollToNewest());
}

void LegendMatchController::onUpdate() {
	closeOnBackKey();
	decoration->setPosition(scrollView->node().position());
}

void LegendMatchController::followScreen() {
	decoration->setPosition({});
	engine::Placement::placeBelow(*decoration);
	decoration->setPosition(scrollView->node().position());
	if (newestIndex > 0) start("scroll", scrollToNewest());
}

Routine LegendMatchController::scrollToNewest() {
	co_await nextFrame();
	const float width = scrollView->width();
	const float need = float(startOffset) + newest.x + float(endOffset);
	area->setSize({float(engine::roundNearest(std::max(width, need))), area->height()});
	const Vec3 start = scrollView->node().position() + scrollView->clipOffset;
	scrollView->springTo({start.x - std::max(need - width, 0.f), start.y}, springStrength);
	do co_await nextFrame(); // the player may stop it, or send it elsewhere
	while (scrollView->isSpringing());
	co_await showMarker();
}

Routine LegendMatchController::showMarker() {
	marker->setPosition(isPending() ? previous : newest);
	marker->setActive(true);
	if (!isPending()) {
		showFinger();
		co_return;
	}
	co_await seconds(0.5);
	engine::Spring::begin(*marker, newest, springStrength, {this, &LegendMatchController::unlock});
}

void LegendMatchController::unlock() {
	allChapters[std::size_t(newestIndex - 1)]->showUnlockAnimation();
	record->showAnimation = true;
	DaoManager::chapterRecordDao->update(*record);
	blocker->setActive(false);
	showFinger();
}

void LegendMatchController::showFinger() {
	if (!needsFinger()) return;
	finger->setPosition(newest);
	finger->setActive(true);
}

void LegendMatchController::gotoLegendChapter(const LegendChapterView& chapter) {
	MainController& main = MainController::instance();
	if (chapter.locked) return main.showToastMessage(interfaceText("match.chapter.lock"));
	SceneParameters::PVE_CHAPTER_ID = chapter.id;
	main.gotoView(VHConstanString::VIEW_LEGEND_MATCH_CHAPTER);
}
