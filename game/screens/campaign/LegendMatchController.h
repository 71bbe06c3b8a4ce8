#pragma once

#include "engine/layout/Placement.h"
#include "game/app/BaseView.h"
#include "game/data/campaign/LegendChapterView.h"
#include "game/data/device/ChapterRecord.h"

#include <optional>
#include <vector>

class ChapterPrefabController;

// The map of the campaign with all its chapters. One that was reached since the last visit is unlocked before the
// player's eyes; until then the map takes no touches.
class LegendMatchController : public BaseView, public engine::FollowsScreen {
public:
	void followScreen() override;
	void gotoLegendChapter(const LegendChapterView& chapter);

protected:
	void onStart() override;
	void onUpdate() override;

private:
	BIND(LegendMatchController, startOffset, endOffset, scrollView, area, decoration, chapters, marker, blocker, finger)

	Routine scrollToNewest();
	Routine showMarker();
	void unlock();
	void showFinger();
	bool isPending() const { return record && !record->showAnimation; } // an unlocking is still to be shown

	int startOffset = 174; // the map's margins around the chapters
	int endOffset = 100;

	std::vector<Ref<ChapterPrefabController>> allChapters;
	std::optional<ChapterRecord> record;
	Vec3 newest, previous; // places of the last two chapters that the player has reached
	int newestIndex = 0;   // from 1

	Ref<ScrollView> scrollView;
	Ref<Widget> area;     // as wide as the map can be scrolled
	Ref<Node> decoration; // the landscape
	Ref<Node> chapters;
	Ref<Node> marker; // where the player is
	Ref<Node> blocker;
	Ref<Node> finger;
};
