#include "game/app/services/FingerHint.h"

#include "game/app/MainController.h"
#include "game/data/campaign/LegendChapterDao.h"
#include "game/data/campaign/UserLegendTollgateDao.h"

bool needsFinger() {
	const auto& guide = MainController::instance().tutorialController;
	if (guide && guide->isDoingTask()) return false;
	const auto last = DaoManager::userLegendTollgateDao->getLastLegendTollgate();
	const auto chapter = last ? DaoManager::legendChapterDao->getById(last->chapterId) : std::nullopt;
	return chapter && chapter->isChapterOne();
}
