#include "game/tutorial/scripts/ClubTutorials.h"

#include "engine/core/Stage.h"
#include "game/app/VHConstanString.h"
#include "game/data/player/CurrentPlayer.h"

#include <algorithm>
#include <array>

using Names = VHConstanString;

Routine Tutorial11::play() {
	co_await leadHome("tutorial_11_1");
	co_await press("tutorial_11_1")
		.press("sign_business")
		.on(Names::VIEW_WELCOME)
		.bottomLeft("tutorial_11_2")
		.bigFinger(-20, 0);
	co_await show("tutorial_11_2").on(Names::VIEW_BUSINESS).topRight("tutorial_11_3");
	co_await press("tutorial_11_3").on(Names::VIEW_BUSINESS).topRight("tutorial_11_4").bigFinger();

	const std::string tasks = Names::VIEW_CONSORTIUM_REWARD;
	co_await say().on(tasks).bottomRight("tutorial_11_6").undimmed();
	co_await show("tutorial_11_5").on(tasks).bottomLeft("tutorial_11_7");
	co_await show("tutorial_11_6").on(tasks).topRight("tutorial_11_8");
	co_await show("tutorial_11_7").on(tasks).topRight("tutorial_11_9");
	co_await press("tutorial_11_4").on(tasks).smallFinger();

	const std::string sponsors = Names::VIEW_CONSORTIUM_SPONSOR;
	co_await say().on(sponsors).bottomRight("tutorial_11_5").undimmed();
	co_await press("tutorial_11_8").on(sponsors).bottomRight("tutorial_11_10").smallFinger();
	co_await press("tutorial_11_9").on(Names::VIEW_BUSINESS).topRight("tutorial_11_11").smallFinger();
	_endTutorial(true);
}

namespace {

std::vector<Node*> levels() {
	return engine::Stage::current().findAllByTag("tutorial_16_2");
}

Node* level(std::size_t index) {
	const auto all = levels();
	return index < all.size() ? all[index] : nullptr;
}

// Whether something is being auctioned there, or is waiting to be paid out.
bool isBusy(std::size_t index) {
	const Node* cell = level(index);
	return cell && std::ranges::any_of(std::array{"runningObject", "receive"}, [&](const char* name) {
		const Node* part = cell->findBelow(name);
		return part && part->isActive();
	});
}

} // namespace

Routine Tutorial16::play() {
	const std::string auction = Names::VIEW_AUCTION;
	co_await say().bottomRight("tutorial_16_1");
	goHome();
	co_await press("tutorial_11_1").press("sign_business").on(Names::VIEW_WELCOME).bigFinger(-20, 0);
	co_await press("tutorial_16_1").on(Names::VIEW_BUSINESS).bottomLeft("tutorial_16_2").bigFinger();
	co_await chooseLevel();
	const std::size_t chosen = chosenLevel();
	if (!isBusy(chosen)) co_await open();

	const Find right = [chosen]() -> Node* {
		const Node* cell = level(chosen);
		Node* hint = cell ? cell->findBelow("vipHint") : nullptr;
		return hint && hint->isActive() ? hint : nullptr;
	};
	auto farewell = say();
	if (chosen > 0 && currentPlayer().vipLevel > 0 && right()) farewell.show(right);
	co_await farewell.topRight("tutorial_16_8");
	_endTutorial(true);
}

// Puts something up for auction at the chosen level.
Routine Tutorial16::open() {
	const std::string auction = Names::VIEW_AUCTION;
	co_await press("tutorial_16_3").on(auction).bottomRight("tutorial_16_5").smallFinger(0, 15);
	co_await press("tutorial_16_3").orGoOn().on(auction).bottomRight("tutorial_16_6").smallFinger(50, -30);
	co_await press("tutorial_16_4").on(auction).topRight("tutorial_16_7").smallFinger();
	// Some auctions end at once; then only the button shows that one was opened.
	co_await until([] { return tagged("tutorial_16_5") || !canPress("tutorial_16_4"); });
}

Routine Tutorial16::chooseLevel() {
	const std::string auction = Names::VIEW_AUCTION;
	co_await say()
		.show([] { return level(0); })
		.show([] { return level(1); })
		.show([] { return level(2); })
		.on(auction)
		.bottomRight("tutorial_16_3");
	co_await say()
		.press([] { return level(0); }, "bg")
		.press([] { return level(1); }, "bg")
		.press([] { return level(2); }, "bg|hammer")
		.on(auction)
		.bottomRight("tutorial_16_4");
}

std::size_t Tutorial16::chosenLevel() {
	const auto all = levels();
	for (std::size_t i = 0; i < all.size(); ++i)
		if (const Node* mark = all[i]->findBelow("selectedObject"); mark && mark->isActive()) return i;
	return 0;
}
