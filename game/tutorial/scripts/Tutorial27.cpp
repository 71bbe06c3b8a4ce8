#include "game/tutorial/scripts/Tutorial27.h"

#include "game/app/VHConstanString.h"
#include "game/data/bond/UserYuanfenStoneDao.h"

Routine Tutorial27::play() {
	const std::string merging = VHConstanString::VIEW_YUANFEN_SYNTHETIZE;
	const Find stone = [] { return childOf("tutorial_27_3", 0); };
	const Find slot = [] { return tagged("tutorial_27_6"); };

	co_await leadFromHome("tutorial_27_1", press("tutorial_27_1").bigFinger());
	co_await show("tutorial_27_2").show("tutorial_27_3").bottomLeft("tutorial_27_2");
	co_await show("tutorial_27_4").topRight("tutorial_27_3");
	co_await show("tutorial_27_5").bottomRight("tutorial_27_4");
	co_await drag(
		stone, slot, "tutorial_27_5", [] { return !DaoManager::userYuanfenStoneDao->listAllActive().empty(); });
	_endTutorial(false);
	co_await press("tutorial_27_7").smallFinger();
	co_await say().on(merging).bottomRight("tutorial_27_6");
	co_await say().on(merging).topRight("tutorial_27_7");
	_stopTutorial();
}
