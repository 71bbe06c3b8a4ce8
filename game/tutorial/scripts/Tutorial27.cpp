#include "game/tutorial/scripts/Tutorial27.h"

#include "engine/core/Stage.h"
#include "game/app/VHConstanString.h"
#include "game/data/bond/UserYuanfenStoneDao.h"

#include <algorithm>

namespace {

std::vector<UserYuanfenStoneView> placedStones() {
	return DaoManager::userYuanfenStoneDao->listAllActive();
}

// The first free one, or else simply the first.
Node* slot() {
	const std::vector<Node*> slots = engine::Stage::current().findAllByTag("tutorial_27_6");
	for (std::size_t i = 0; i < slots.size(); ++i)
		if (std::ranges::count(placedStones(), std::int32_t(i) + 1, &UserYuanfenStone::activeIndex) == 0)
			return slots[i];
	return slots.empty() ? nullptr : slots.front();
}

} // namespace

Routine Tutorial27::play() {
	const std::string merging = VHConstanString::VIEW_YUANFEN_SYNTHETIZE;

	co_await leadFromHome("tutorial_27_1", press("tutorial_27_1").bigFinger());
	co_await show("tutorial_27_3").show("tutorial_27_2", 2).bottomLeft("tutorial_27_2");
	co_await show("tutorial_27_4").topRight("tutorial_27_3");
	co_await show("tutorial_27_5").bottomRight("tutorial_27_4");
	// The first of the list. If a stone of its kind is already placed, this one can't be and needn't be.
	const auto stone = DaoManager::userYuanfenStoneDao->getNormalFirst();
	if (!stone) co_return _endTutorial(true); // all are placed
	const auto isPlaced = [stone] {
		return std::ranges::count(placedStones(), stone->yuanfenStoneId, &UserYuanfenStone::yuanfenStoneId) > 0;
	};
	co_await drag([] { return childOf("tutorial_27_3", 0); }, slot, "tutorial_27_5", isPlaced);
	_endTutorial(false);
	co_await press("tutorial_27_7").smallFinger();
	co_await say().on(merging).bottomRight("tutorial_27_6");
	co_await say().on(merging).topRight("tutorial_27_7");
	_stopTutorial();
}
