#include "game/match/screens/PveTollgateDispense.h"

#include "game/app/MainController.h"
#include "game/app/VHConstanString.h"
#include "game/data/SceneParameters.h"
#include "game/data/campaign/LegendTollgate.h"
#include "game/data/campaign/LegendTollgateDao.h"
#include "game/data/device/ChapterRecordDao.h"
#include "game/data/player/UserDao.h"

namespace zuqiu {

// A chapter that has just been unlocked is shown on the map first.
static const char* campaignView() {
	const auto user = DaoManager::userDao->currentUser();
	const auto chapter = DaoManager::chapterRecordDao->getByUserId(user ? user->id : 0);
	return chapter && !chapter->showAnimation ? VHConstanString::VIEW_LEGEND_MATCH
											  : VHConstanString::VIEW_LEGEND_MATCH_CHAPTER;
}

void PveTollgateDispense::dispense() {
	MainController& main = MainController::instance();
	const auto tollgate = DaoManager::legendTollgateDao->getById(SceneParameters::PVE_TOLLGATE_ID);
	const std::string type = tollgate ? tollgate->type : "";
	if (type == "PVE_NORMAL") {
		main.gotoView(campaignView());
	} else if (type == "PVE_ELITE") {
		SceneParameters::PVE_ELITE_TOLLGATE_ID = 0;
		main.gotoView(VHConstanString::VIEW_ELITE_TOLLGATE);
	} else if (type == "PVE_EXP") {
		main.gotoView(VHConstanString::VIEW_EXP_TOLLGATE);
	} else if (type == "PVE_GOLD") {
		main.gotoView(VHConstanString::VIEW_COIN_TOLLGATE);
	}
}

} // namespace zuqiu
