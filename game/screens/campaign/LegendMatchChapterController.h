#pragma once

#include "game/app/BaseView.h"
#include "game/app/widgets/PaginationGrid.h"
#include "game/data/campaign/LegendChapterView.h"
#include "game/data/config/GameData.h"

#include <vector>

class ChapterCellPrefabController;

// The chapters that the player has reached, one to a page. Opens at SceneParameters::PVE_CHAPTER_ID, or at the furthest
// one if that is 0.
class LegendMatchChapterController : public BaseView {
public:
	void preChapter() { scrollBy(-1); }
	void nextChapter() { scrollBy(1); }
	void refreshChapterData();
	void refreshAfterReload() override { refreshChapterData(); }

protected:
	void onStart() override;
	void onUpdate() override;

private:
	BIND(LegendMatchChapterController, landscape, pages, preButton, nextButton, nextPageThreshold)
	HANDLERS(LegendMatchChapterController, preChapter, nextChapter)

	void fillPages();
	std::vector<ChapterCellPrefabController*> livePages() const;

	float pagesScrolled() const; // how far the list is scrolled, in pages
	void scrollBy(int delta);
	void snap(Vec2 drag); // when a drag has ended
	void settleOn(int page);
	void showSurroundings();

	Routine watchList();
	void checkFinger();
	void hideFingers();

	std::vector<LegendChapterView> chapters;
	GameData gameData;
	int cIndex = 0;               // the page in view
	float nextPageThreshold = 80; // a longer drag turns the page
	bool needShowFinger = false;

	Ref<Sprite> landscape; // behind the page in view, and in its place until that is filled
	Ref<PaginationGrid> pages;
	Ref<ScrollView> scrollView; // of the pages
	Ref<Button> preButton, nextButton;
};
