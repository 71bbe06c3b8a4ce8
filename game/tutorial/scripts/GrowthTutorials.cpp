#include "game/tutorial/scripts/GrowthTutorials.h"

#include "engine/core/Stage.h"
#include "game/app/VHConstanString.h"
#include "game/data/equipment/UserEquipmentDao.h"
#include "game/data/player/CurrentPlayer.h"
#include "game/data/rules/SkillUpgrade.h"
#include "game/data/squad/UserFootballerDao.h"

using Names = VHConstanString;

namespace {

// The slot for a piece, counted from the top.
std::size_t slotOf(const UserEquipment& piece) {
	if (piece.equipType == UserEquipment::EQUIP_TYPE_UNIFORM) return 0;
	return piece.equipType == UserEquipment::EQUIP_TYPE_SHOE ? 1 : 2;
}

} // namespace

Routine Tutorial9::play() {
	const UserEquipmentDao& equipment = *DaoManager::userEquipmentDao;
	const auto bag = equipment.listNormalUserEquipments();
	if (bag.empty()) co_return _endTutorial(true); // there is nothing to hand out
	const UserEquipment best = bag.front();
	const Find piece = [] { return childOf("tutorial_9_4", 0); };
	const Find slot = [index = slotOf(best)]() -> Node* {
		const auto slots = engine::Stage::current().findAllByTag("tutorial_9_3");
		return index < slots.size() ? slots[index] : nullptr;
	};

	co_await leadFromHome("tutorial_9_1", press("tutorial_9_1").smallFinger(0, 5));
	co_await show("tutorial_9_2").bottomRight("tutorial_9_2");
	co_await press(slot).bottomRight("tutorial_9_3").smallFinger();
	co_await drag(piece, slot, "tutorial_9_4", [id = best.id] {
		const auto dragged = equipment.getById(id);
		return !dragged || dragged->isWorn();
	});
	co_await press("tutorial_9_5").topRight("tutorial_9_5").smallFinger();
	_endTutorial(false);
	co_await say().topRight("tutorial_9_6");
	co_await press("tutorial_9_6").topRight("tutorial_9_7").smallFinger();
	_stopTutorial();
}

Routine Tutorial10::play() {
	co_await leadHome("tutorial_10_1");
	co_await press("tutorial_4_1").on(Names::VIEW_WELCOME).topRight("tutorial_10_2").smallFinger(0, 5);
	const auto best = DaoManager::userFootballerDao->getBestActiveFootballer();
	if (!best || best->teamIndex < 0 || best->teamIndex > 10) co_return _endTutorial(true);
	co_await press([slot = std::size_t(best->teamIndex)] { return childOf("tutorial_4_2", slot); })
		.on(Names::VIEW_TEAM_FORMATION)
		.undimmed()
		.smallFinger();
	if (!tagged("tutorial_10_1") || !tagged("tutorial_10_2")) co_return _endTutorial(true); // he has no skill
	co_await press("tutorial_10_2").smallFinger();
	// Both of his skills have a page; the first is open.
	const Find skill = [] { return tagged("tutorial_10_3"); };
	const Find costs = [] { return tagged("tutorial_10_4"); };
	co_await say().show(skill).on(Names::VIEW_SKILL_DETAIL).topRight("tutorial_10_3");
	if (costs()) co_await say().show(costs).topRight("tutorial_10_4");
	co_await say().on(Names::VIEW_SKILL_DETAIL).topRight("tutorial_10_5");
	const bool isOpen = best->skillOneLevel < skillLevelLimit(currentPlayer().level);
	if (isOpen && canPress("tutorial_10_5")) // the player can pay for it
		co_await press("tutorial_10_5").topRight("tutorial_10_6").smallFinger();
	co_await press("tutorial_10_6").on(Names::VIEW_SKILL_DETAIL).smallFinger();
	co_await press("tutorial_4_4").on(Names::VIEW_TEAM_FORMATION).smallFinger();
	_endTutorial(true);
}

Routine Tutorial15::play() {
	co_await say().on(Names::VIEW_TRAIN_LIST).topRight("tutorial_15_1");
	co_await press("tutorial_15_1").bottomRight("tutorial_15_2").bigFinger();
	co_await say()
		.on(Names::VIEW_TRAIN_FOOTBALLER)
		.bottomLeft("tutorial_15_3")
		.clearOf("tutorial_15_2")
		.clearOf("trainingsLeft")
		.undimmed();
	_endTutorial(true);
}
