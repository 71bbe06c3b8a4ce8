#include "game/tutorial/scripts/Tutorial19.h"

Routine Tutorial19::play() {
	co_await say().bottomRight("tutorial_19_1");
	goHome();
	co_await press("tutorial_19_1").smallFinger(0, 5);
	co_await press("tutorial_19_2").bigFinger();
	co_await say().topRight("tutorial_19_2");
	co_await say().topRight("tutorial_19_3");
	_endTutorial(true);
}
