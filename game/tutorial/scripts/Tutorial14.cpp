#include "game/tutorial/scripts/Tutorial14.h"

#include "game/app/VHConstanString.h"

using Names = VHConstanString;

Routine Tutorial14::play() {
	const std::string fragments = Names::VIEW_SYNTHETIZE_SPALL;
	co_await leadFromHome("tutorial_14_1", press("tutorial_14_1").smallFinger(0, 5));
	const Find first = [] { return tagged("tutorial_14_2"); }; // of the list
	co_await say().show(first).on(fragments).bottomRight("tutorial_14_2");
	co_await show("tutorial_14_3").on(fragments).topRight("tutorial_14_3");
	co_await show("tutorial_14_4").on(fragments).topRight("tutorial_14_4");
	co_await press("tutorial_14_5").on(fragments).topRight("tutorial_14_5").smallFinger();
	_endTutorial(true);
}
