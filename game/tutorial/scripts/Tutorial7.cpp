#include "game/tutorial/scripts/Tutorial7.h"

#include "game/app/VHConstanString.h"
#include "game/data/SceneParameters.h"
#include "game/data/squad/UserFootballerDao.h"

Routine Tutorial7::play() {
	const std::string levelUp = VHConstanString::VIEW_UPDATE;
	const auto card = [](std::size_t index) { return [index] { return childOf("tutorial_7_5", index); }; };

	co_await leadHome("tutorial_7_1");
	co_await press("tutorial_7_1").press("sign_train").topRight("tutorial_7_2").bigFinger();
	co_await press("tutorial_7_2").bigFinger();
	co_await press("tutorial_7_3").bottomRight("tutorial_7_3").bigFinger();
	co_await press([] { return childOf("tutorial_7_4", 0); }).bigFinger();
	co_await press(card(0)).on(levelUp).smallFinger();
	if (DaoManager::userFootballerDao->queryUserFootballersForEaten(SceneParameters::UPDATE_FOOTBALLER_ID).size() > 1)
		co_await press(card(1)).on(levelUp).smallFinger();
	_endTutorial(false);
	co_await press("tutorial_7_6").on(levelUp).smallFinger();
	co_await until([] { return !canPress("tutorial_7_6"); }); // the cards are gone
	co_await say().on(levelUp).topRight("tutorial_7_4");
	_stopTutorial();
}
