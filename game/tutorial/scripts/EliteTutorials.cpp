#include "game/tutorial/scripts/EliteTutorials.h"

#include "game/app/VHConstanString.h"
#include "game/data/SceneParameters.h"
#include "game/data/campaign/UserLegendTollgateDao.h"
#include "game/tutorial/scripts/OpenTollgate.h"

using Names = VHConstanString;

Routine Tutorial12::play() {
	if (!isOn(Names::VIEW_WELCOME)) {
		co_await say().topRight("tutorial_12_1");
		goHome();
	}
	co_await press("tutorial_1_1").press("sign_stadium").on(Names::VIEW_WELCOME).topRight("tutorial_12_2").bigFinger();
	co_await press("tutorial_12_1").on(Names::VIEW_MATCH).bigFinger();
	co_await press("tutorial_12_2").on(Names::VIEW_ELITE_TOLLGATE).bottomRight("tutorial_12_3").smallFinger();
	_endTutorial(true);
}

Routine Tutorial13::play() {
	const auto tollgates = DaoManager::userLegendTollgateDao->listEliteTollgates();
	SceneParameters::PVE_ELITE_TOLLGATE_ID = 0; // the latest one
	if (!openTollgate(Names::VIEW_ELITE_TOLLGATE,
			tollgates.empty() ? std::nullopt : std::optional(tollgates.front().legendTollgateId)))
		co_return _endTutorial(true);
	co_await press("tutorial_2_1").on(Names::VIEW_TOLLGATE_DETAILS).topRight("tutorial_13_1").bigFinger();
	_endTutorial(true);
}
