#include "Fingers.h"
#include "Shell.h"

#include "game/data/SceneParameters.h"
#include "game/data/campaign/LegendChapterDao.h"
#include "game/data/campaign/LegendTollgateDao.h"
#include "game/data/campaign/UserLegendChapterDao.h"
#include "game/data/campaign/UserLegendTollgateDao.h"
#include "game/screens/campaign/EliteTollgateCell.h"

namespace {

class Campaign : public ShellTest {};

// The map moves to the furthest chapter; a player in a hurry may grab it on the way.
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

// A sponsor's task shows only one team of the elite, until that page is left.
TEST_F(Campaign, TheEliteIsCompleteAgainAfterATaskHasNamedATeam) {
	UserLegendTollgate open;
	open.enabled = true;
	for (const LegendTollgate& team : DaoManager::legendTollgateDao->listEliteTollgate()) {
		open.legendTollgateId = team.id;
		DaoManager::userLegendTollgateDao->insert(open);
	}
	const auto teams = [this] {
		main.gotoView("eliteTollgateView");
		frames(20);
		return main.currentView()->node().getAllBelow<EliteTollgateCell>().size();
	};
	const std::size_t all = teams();
	SceneParameters::PVE_ELITE_TOLLGATE_ID = DaoManager::legendTollgateDao->listEliteTollgate().front().id;
	EXPECT_LT(teams(), all);
	EXPECT_EQ(teams(), all);
}

// A sweep may lift the team to the level of the next one.
TEST_F(Campaign, AMatchLosesItsChainAsSoonAsItOpens) {
	main.gotoView("expTollgateView");
	frames(2);
	const Node& chain = *main.currentView()->node().findBelow("tollgate2")->findBelow("chain");
	EXPECT_TRUE(chain.isActive());
	UserLegendTollgate open;
	open.legendTollgateId = DaoManager::legendTollgateDao->getExpTollgateByIndex(2)->id;
	DaoManager::userLegendTollgateDao->insert(open);
	main.playerDataChanged();
	EXPECT_FALSE(chain.isActive());
}

} // namespace
