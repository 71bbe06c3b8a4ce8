#include "game/data/squad/UserFootballer4Equipment.h"

void UserFootballer4Equipment::initEquipment(const std::vector<UserEquipment>& worn) {
	uniform = shoe = accessory = std::nullopt;
	for (const UserEquipment& piece : worn) {
		if (piece.equipType == UserEquipment::EQUIP_TYPE_UNIFORM) uniform = piece;
		if (piece.equipType == UserEquipment::EQUIP_TYPE_SHOE) shoe = piece;
		if (piece.equipType == UserEquipment::EQUIP_TYPE_ACCESSORY) accessory = piece;
	}
}
