#pragma once

#include "game/data/squad/UserFootballer4List.h"
#include "game/screens/growth/FootballerRow.h"

#include <cstdint>

// A row of the list of all footballers, with what can be done with him.
class FootballerItemPrefab : public FootballerRow {
public:
	void initCell(); // shows `userFootballer`, whose card is attached

	UserFootballer4List* userFootballer = nullptr; // a row of the list that made the cell

	Handlers<FootballerItemPrefab&> selectEvent;
	Handlers<FootballerItemPrefab&, bool> clickLockEvent; // true locks
	Handlers<std::int64_t> showDetailEvent;               // these hand over the footballer's id
	Handlers<std::int64_t> clickEquipmentEvent;
	Handlers<std::int64_t> clickUpdateEvent;
	Handlers<std::int64_t> clickAwakeEvent;
	Handlers<std::int64_t> clickTrainEvent;

private:
	BIND(FootballerItemPrefab, lockObject, unlockObject, updateButton, awakeButton, trainButton)
	HANDLERS(FootballerItemPrefab, clickItem, clickLock, clickUnlock, onShowDetail, clickEquipment, clickUpdate,
		clickAwoken, clickTrain)

	void clickItem() { selectEvent(*this); }
	void clickLock() { clickLockEvent(*this, true); }
	void clickUnlock() { clickLockEvent(*this, false); }
	void onShowDetail() { showDetailEvent(userFootballer->id); }
	void clickEquipment() { clickEquipmentEvent(userFootballer->id); }
	void clickUpdate() { clickUpdateEvent(userFootballer->id); }
	void clickAwoken();
	void clickTrain() { clickTrainEvent(userFootballer->id); }

	Ref<Node> lockObject; // the button that locks, and the one that unlocks
	Ref<Node> unlockObject;
	Ref<Button> updateButton;
	Ref<Button> awakeButton;
	Ref<Button> trainButton;
};
