#include "game/tutorial/scripts/Tutorial3.h"

#include "game/app/VHConstanString.h"

using Names = VHConstanString;

Routine Tutorial3::play() {
	if (isOn(Names::VIEW_WELCOME)) co_await say().on(Names::VIEW_WELCOME).bottomRight("tutorial_3_1");
	co_await leadHome("tutorial_3_1");
	co_await press("tutorial_3_1")
		.press("sign_recruit")
		.on(Names::VIEW_WELCOME)
		.bottomRight("tutorial_3_2")
		.bigFinger();
	co_await press("tutorial_3_3").show("tutorial_3_2").bottomLeft("tutorial_3_3").smallFinger().then([this] {
		_endTutorial(false);
	});
	co_await press("tutorial_3_5").undimmed();
	co_await press("tutorial_3_6").on(Names::VIEW_RECRUIT_RESULT).undimmed().topRight("tutorial_3_4").bigFinger();
	co_await press("tutorial_3_7").on(Names::VIEW_RECRUIT).smallFinger();
	_stopTutorial();
}
