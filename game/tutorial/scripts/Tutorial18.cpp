#include "game/tutorial/scripts/Tutorial18.h"

#include "game/app/VHConstanString.h"

using Names = VHConstanString;

Routine Tutorial18::play() {
	if (!isOn(Names::VIEW_ENDLESS_PVE)) {
		Step way = press("tutorial_18_1").on(Names::VIEW_WELCOME).smallFinger();
		if (isOn(Names::VIEW_WELCOME)) way.bottomRight("tutorial_18_2");
		co_await leadHome("tutorial_18_1");
		co_await way;
	}
	co_await say().show("tutorial_18_2", 2).bottomRight("tutorial_18_3"); // the captain stands above
	co_await say().show("tutorial_18_3", 3).topRight("tutorial_18_4");
	co_await say().show("tutorial_18_3", 3).topRight("tutorial_18_5");
	co_await say().show("tutorial_18_4", 2).topRight("tutorial_18_6");
	_endTutorial(true);
}
