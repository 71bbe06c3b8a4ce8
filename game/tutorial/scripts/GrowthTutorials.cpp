#include "game/tutorial/scripts/GrowthTutorials.h"

#include "game/app/VHConstanString.h"
#include "game/data/database/DaoManager.h"
#include "game/data/equipment/UserEquipmentDao.h"

Routine Tutorial9::play() {
	const UserEquipmentDao& equipment = *DaoManager::userEquipmentDao;
	const Find piece = [] { return childOf("tutorial_9_4", 0); };
	const Find slot = [] { return tagged("tutorial_9_3"); };

	co_await leadHome("tutorial_9_1");
	co_await press("tutorial_9_1").topRight("tutorial_9_1").smallFinger(0, 5);
	co_await show("tutorial_9_2").topRight("tutorial_9_2");
	co_await press("tutorial_9_3").bottomRight("tutorial_9_3").smallFinger();
	const auto best = equipment.getBestNormalEquipment(UserEquipment::EQUIP_TYPE_UNIFORM);
	if (!best) {
		_endTutorial(true); // there is nothing to hand out
		co_return;
	}
	co_await drag(piece, slot, "tutorial_9_4", [id = best->id, &equipment] {
		const auto dragged = equipment.getById(id);
		return !dragged || dragged->status == "WIELD";
	});
	co_await press("tutorial_9_5").topRight("tutorial_9_5").smallFinger();
	_endTutorial(false);
	co_await say().topRight("tutorial_9_6");
	co_await press("tutorial_9_6").topRight("tutorial_9_7").smallFinger();
	_stopTutorial();
}

Routine Tutorial15::play() {
	co_await say().on(VHConstanString::VIEW_TRAIN_LIST).topRight("tutorial_15_1");
	co_await press("tutorial_15_1").bottomRight("tutorial_15_2").bigFinger();
	co_await say().on(VHConstanString::VIEW_TRAIN_FOOTBALLER).topRight("tutorial_15_3").undimmed();
	_endTutorial(true);
}
