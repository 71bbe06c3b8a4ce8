#include "game/tutorial/scripts/Tutorial17.h"

Routine Tutorial17::play() {
	co_await say().bottomRight("tutorial_17_1");
	goHome();
	co_await press("tutorial_19_1").smallFinger(0, 5);
	co_await press("tutorial_17_1").bigFinger();
	co_await press("tutorial_17_2").topRight("tutorial_17_2").smallFinger();
	co_await press("tutorial_17_3").topRight("tutorial_17_3").smallFinger().then([this] { _endTutorial(true); });
}
