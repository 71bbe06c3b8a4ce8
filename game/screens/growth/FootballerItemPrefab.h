#pragma once

#include "game/app/widgets/CardFace.h"
#include "game/data/squad/UserFootballer4List.h"

#include <cstdint>
#include <vector>

// A row of the list of all footballers: who he is, what he can and wears, and what can be done with him.
class FootballerItemPrefab : public Component {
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
	BIND(FootballerItemPrefab, face, qualitySprite, nameLabel, nickNameLabel, abilityLabel, skillOneLabel,
		skillTwoLabel, activeObject, yuanfenObject, equipments, equipmentCovers, equipmentAdds, lockObject,
		unlockObject, awakeButton)
	HANDLERS(FootballerItemPrefab, clickItem, clickLock, clickUnlock, onShowDetail, clickEquipment, clickUpdate,
		clickAwoken, clickTrain)

	void showEquipment();

	void clickItem() { selectEvent(*this); }
	void clickLock() { clickLockEvent(*this, true); }
	void clickUnlock() { clickLockEvent(*this, false); }
	void onShowDetail() { showDetailEvent(userFootballer->id); }
	void clickEquipment() { clickEquipmentEvent(userFootballer->id); }
	void clickUpdate() { clickUpdateEvent(userFootballer->id); }
	void clickAwoken();
	void clickTrain() { clickTrainEvent(userFootballer->id); }

	Ref<CardFace> face;
	Ref<Sprite> qualitySprite;
	Ref<Label> nameLabel;
	Ref<Label> nickNameLabel;
	Ref<Label> abilityLabel;
	Ref<Label> skillOneLabel;
	Ref<Label> skillTwoLabel;
	Ref<Node> activeObject;  // he is in the team
	Ref<Node> yuanfenObject; // he belongs to the bond of an active stone
	// Uniform, shoes and accessory: picture, what covers a free place, level.
	std::vector<Ref<Sprite>> equipments;
	std::vector<Ref<Node>> equipmentCovers;
	std::vector<Ref<Label>> equipmentAdds;
	Ref<Node> lockObject; // the button that locks, and the one that unlocks
	Ref<Node> unlockObject;
	Ref<Button> awakeButton;
};
