#pragma once

#include "game/app/widgets/Price.h"
#include "game/data/activity/ActivityDetails.h"
#include "game/data/activity/UserActivityDetails.h"
#include "game/data/equipment/Equipment.h"

#include <cstdint>
#include <optional>

// A day of the activity. A missed one can be bought.
class ActivityEquipmentSignCell : public Component {
public:
	Handlers<ActivityEquipmentSignCell&> patchHandler;
	std::int64_t dayNumber = 0; // from 1

	void init(std::int64_t day, std::int64_t currentDay, bool hasSign);

private:
	BIND(ActivityEquipmentSignCell, bgSprite, highLineObject, signedObject, patchObject, price, dayNumberLabel)
	HANDLERS(ActivityEquipmentSignCell, clickPatch)

	void clickPatch() { patchHandler(*this); }

	Ref<Sprite> bgSprite;
	Ref<Node> highLineObject; // today's frame
	Ref<Node> signedObject, patchObject;
	Ref<Price> price;
	Ref<Label> dayNumberLabel;
};

// Equipment that can be bought after signing in for some days in a row.
class ActivityEquipmentRewardCell : public Component {
public:
	Handlers<ActivityEquipmentRewardCell&> receiveHandler;
	UserActivityDetails userActivityDetails;
	std::optional<ActivityDetails> activityDetails;
	std::optional<Equipment> equipment;

	void init(const UserActivityDetails& offer);

private:
	BIND(ActivityEquipmentRewardCell, titleLabel, imageSprite, nameLabel, priceObject, priceLabel, buyButton,
		undoButton, receivedButton)
	HANDLERS(ActivityEquipmentRewardCell, clickBuy, clickEquipment)

	void clickBuy() { receiveHandler(*this); }
	void clickEquipment();

	Ref<Label> titleLabel;
	Ref<Sprite> imageSprite;
	Ref<Label> nameLabel;
	Ref<Node> priceObject;
	Ref<Label> priceLabel;
	Ref<Node> buyButton, undoButton, receivedButton; // one of them is shown
};
