#pragma once

#include "game/app/Toolkit.h"
#include "game/app/widgets/Price.h"
#include "game/data/equipment/UserEquipment.h"

#include <string>
#include <vector>

// One ability that a piece of equipment raises.
class EquipmentAttribute : public Component {
public:
	void show(const std::string& ability, std::int64_t adds);
	void showGain(std::int64_t gain); // for a moment

private:
	BIND(EquipmentAttribute, icon, nameLabel, addLabel, deltaLabel)
	HANDLERS(EquipmentAttribute, hideGain)

	void hideGain();

	Ref<Sprite> icon;
	Ref<Label> nameLabel;
	Ref<Label> addLabel;
	Ref<Label> deltaLabel; // takes the name's place
};

// What a piece of equipment does for its wearer, and what its next level costs.
class EquipmentPanel : public Component {
public:
	void show(const UserEquipment& piece);
	void showGains(const UserEquipment& before); // what the last upgrade has added

private:
	BIND(EquipmentPanel, icon, nameLabel, levelLabel, attributes, price, noPriceLabel)

	UserEquipment piece;
	Ref<Sprite> icon;
	Ref<Label> nameLabel;
	Ref<Label> levelLabel;
	std::vector<Ref<EquipmentAttribute>> attributes;
	Ref<Price> price;
	Ref<Node> noPriceLabel; // replaces the price if there is no next level
};
