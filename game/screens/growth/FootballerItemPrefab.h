#pragma once

#include "game/data/squad/UserFootballer4List.h"
#include "game/screens/growth/FootballerRow.h"

#include <cstdint>

// A footballer's row in the list of all, with what can be done with him.
class FootballerItemPrefab : public FootballerRow {
public:
	void show(const UserFootballer4List& footballer); // his card is attached

	// All hand over the footballer's id.
	Handlers<std::int64_t> selectEvent;
	Handlers<std::int64_t, bool> clickLockEvent; // true locks
	Handlers<std::int64_t> showDetailEvent;
	Handlers<std::int64_t> clickEquipmentEvent;
	Handlers<std::int64_t> clickUpdateEvent;
	Handlers<std::int64_t> clickAwakeEvent;
	Handlers<std::int64_t> clickTrainEvent;

private:
	BIND(FootballerItemPrefab, lockObject, unlockObject, awakeButton)
	HANDLERS(FootballerItemPrefab, clickItem, clickLock, clickUnlock, onShowDetail, clickEquipment, clickUpdate,
		clickAwoken, clickTrain)

	void clickItem() { selectEvent(id); }
	void clickLock() { clickLockEvent(id, true); }
	void clickUnlock() { clickLockEvent(id, false); }
	void onShowDetail() { showDetailEvent(id); }
	void clickEquipment() { clickEquipmentEvent(id); }
	void clickUpdate() { clickUpdateEvent(id); }
	void clickAwoken() { clickAwakeEvent(id); } // the button is usable once he can be awakened
	void clickTrain() { clickTrainEvent(id); }

	std::int64_t id = 0;
	Ref<Node> lockObject; // the button that locks, and the one that unlocks
	Ref<Node> unlockObject;
	Ref<Button> awakeButton;
};
