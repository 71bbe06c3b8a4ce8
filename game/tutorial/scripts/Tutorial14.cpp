#include "game/tutorial/scripts/Tutorial14.h"

#include "game/app/VHConstanString.h"

using Names = VHConstanString;

Routine Tutorial14::play() {
	const std::string fragments = Names::VIEW_SYNTHETIZE_SPALL;
	Step way = press("tutorial_14_1").on(Names::VIEW_WELCOME).smallFinger(0, 5);
	if (isOn(Names::VIEW_WELCOME)) way.bottomRight("tutorial_14_1");
	co_await leadHome("tutorial_14_1");
	co_await way;
	const Find first = [] { return tagged("tutorial_14_2"); }; // of the list
	co_await say().show(first).on(fragments).bottomRight("tutorial_14_2");
	co_await show("tutorial_14_3").on(fragments).topRight("tutorial_14_3");
	co_await show("tutorial_14_4").on(fragments).topRight("tutorial_14_4");
	co_await press("tutorial_14_5").on(fragments).topRight("tutorial_14_5").smallFinger();
	_endTutorial(true);
}
