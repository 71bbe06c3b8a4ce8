#include "game/tutorial/scripts/Tutorial26.h"

#include "game/app/VHConstanString.h"
#include "game/data/squad/FootballerCardDao.h"
#include "game/data/squad/UserFootballerDao.h"

namespace {

std::string positionOf(const UserFootballer& footballer) {
	const auto card = DaoManager::footballerCardDao->getById(footballer.footballerCardId);
	return card ? card->position : "";
}

// The button that sends somebody of that position.
const char* buttonFor(const std::string& position) {
	if (position == "FW") return "tutorial_26_2";
	if (position == "MF") return "tutorial_26_3";
	return position == "DF" ? "tutorial_26_4" : "tutorial_26_5";
}

} // namespace

Routine Tutorial26::play() {
	co_await leadHome("tutorial_26_1");
	co_await press("tutorial_26_1").bottomRight("tutorial_26_2").bigFinger();
	co_await say().on(VHConstanString::VIEW_DEVIL_TRAIN_HOME).topRight("tutorial_26_3");
	const auto best = DaoManager::userFootballerDao->getBestFootballer4DevilTrain();
	if (!best) {
		_endTutorial(true); // nobody is fit for it
		co_return;
	}
	const std::string position = positionOf(*best);
	auto choice = press(buttonFor(position));
	position == "MF" ? choice.bottomLeft("tutorial_26_4") : choice.topRight("tutorial_26_4");
	co_await choice.bigFinger();
	co_await press([] { return childOf("tutorial_7_4", 0); })
		.on(VHConstanString::VIEW_SELECT_FOOTBALLER_4_DEVIL_TRAIN)
		.bottomRight("tutorial_26_5")
		.bigFinger();
	co_await press("tutorial_26_7").press("tutorial_26_8").press("tutorial_26_9").topRight("tutorial_26_6");
	co_await press("tutorial_26_10").bottomLeft("tutorial_26_7");
	_endTutorial(true);
}
