#include "game/tutorial/scripts/Tutorial8.h"

#include "game/app/MainController.h"
#include "game/app/VHConstanString.h"
#include "game/data/SceneParameters.h"
#include "game/data/player/CurrentPlayer.h"
#include "game/data/squad/UserFootballerDao.h"

using Names = VHConstanString;

Routine Tutorial8::play() {
	const std::string bySpirit = Names::VIEW_DOUZHI_UPDATE;
	if (!isOn(Names::VIEW_UPDATE) && !openLevelUp()) co_return _endTutorial(true);
	co_await press("tutorial_8_1").on(Names::VIEW_UPDATE).bottomRight("tutorial_8_1").smallFinger();
	co_await press("tutorial_8_2").on(bySpirit).topRight("tutorial_8_2").smallFinger().then([] {
		engine::Touch::current().expectFirstLook(); // the next level costs more
	});
	_endTutorial(false);
	co_await say().topRight("tutorial_8_3");
	if (!isOn(bySpirit)) co_return _stopTutorial();
	co_await press("tutorial_8_3").on(bySpirit).smallFinger();
	co_await press("tutorial_8_4").smallFinger();
	co_await say().on(Names::VIEW_WELCOME).bottomRight("tutorial_8_4");
	_stopTutorial();
}

// Opens it over the training camp, for the first footballer who can still grow.
bool Tutorial8::openLevelUp() {
	MainController& main = MainController::instance();
	if (!isOn(Names::VIEW_TRAIN) && !main.gotoView(Names::VIEW_TRAIN, Names::VIEW_WELCOME)) return false;
	const auto pupils = DaoManager::userFootballerDao->queryUpdateUserFootballers(currentPlayer().id);
	if (pupils.empty()) return false;
	SceneParameters::UPDATE_FOOTBALLER_ID = pupils.front().ufbId;
	return main.popView(Names::VIEW_UPDATE);
}
