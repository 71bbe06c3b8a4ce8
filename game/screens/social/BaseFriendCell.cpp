#include "game/screens/social/BaseFriendCell.h"

#include "game/app/widgets/PaginationGrid.h"

#include <algorithm>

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

void BaseFriendCell::select(std::vector<Friend>& friends, const PaginationGrid& list) const {
	for (Friend& one : friends) one.selected = one.id == data.id;
	for (BaseFriendCell* cell : list.cellsInSight<BaseFriendCell>()) {
		const auto shown = std::ranges::find(friends, cell->data.id, &Friend::id);
		if (shown != friends.end()) cell->init(Friend(*shown));
	}
}
