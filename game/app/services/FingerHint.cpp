#include "game/app/services/FingerHint.h"

#include "game/app/MainController.h"
#include "game/app/ScreenRoles.h"
#include "game/data/campaign/LegendChapterDao.h"
#include "game/data/campaign/UserLegendTollgateDao.h"
#include "game/data/database/DaoManager.h"

bool needsFinger() {
	const auto* guide = dynamic_cast<GuidedTutorial*>(MainController::instance().tutorialController.get());
	if (guide && guide->isDoingTask()) return false;
	const auto last = DaoManager::userLegendTollgateDao->getLastLegendTollgate();
	const auto chapter = last ? DaoManager::legendChapterDao->getById(last->chapterId) : std::nullopt;
	return chapter && chapter->isChapterOne();
}
