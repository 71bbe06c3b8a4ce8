#include "Fingers.h"
#include "Shell.h"

#include "game/data/campaign/LegendChapterDao.h"
#include "game/data/campaign/UserLegendChapterDao.h"

namespace {

class Campaign : public ShellTest {};

// The map moves to the furthest chapter; a player in a hurry takes hold of it on the way.
TEST_F(Campaign, AMapTouchedWhileItMovesShowsWhereThePlayerIs) {
	UserLegendChapter reached;
	reached.legendChapterId = 3;
	DaoManager::userLegendChapterDao->insert(reached);
	LegendChapter far = *DaoManager::legendChapterDao->getById(3);
	far.x = 3000;
	DaoManager::legendChapterDao->update(far);

	for (const int after : {0, 1, 2, 4}) {
		for (const float drag : {0.f, 300.f, -300.f}) {
			main.gotoView("legendMatch");
			frames(after);
			fingers::drag({{0, 0}, {drag / 3, 0}, {drag, 0}});
			frames(90);
			EXPECT_TRUE(main.currentView()->node().findBelow("marker")->isActive())
				<< "touched after " << after << " frames, dragged by " << drag;
		}
	}
}

} // namespace
