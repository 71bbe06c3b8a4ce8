#include "game/screens/social/BaseFriendCell.h"

void BaseFriendCell::init(const Friend& other) {
	data = other;
	iconBg->setSprite(other.iconBg);
	icon->setSprite(other.icon);
	section->init(other.getGrade());
	vipLevel->setText(std::to_string(other.vipLevel));
	level->setText("LV" + std::to_string(other.level));
	fightCapacity->setText(std::to_string(other.totalFightCapacity));
	teamName->setText(other.teamName);
	selectedMark->setActive(other.selected);
}
