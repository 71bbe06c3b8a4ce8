#pragma once

#include "engine/skeleton/Figure.h"
#include "game/data/bond/UserYuanfenStone.h"
#include "game/screens/bonds/YuanfenStoneCell.h"

// A place for a bond stone. The stone in it lies in the screen's slot layer.
class YuanfenStoneSlot : public Component {
public:
	std::int32_t index = 0; // from 1
	Ref<YuanfenStoneCell> cell;

	void refresh(std::int64_t selectedId);
	bool holds(const UserYuanfenStone& stone) const { return cell && cell->stone.id == stone.id; }
	void clear();
	void merge(); // shows how its stone is used up

private:
	BIND(YuanfenStoneSlot, index, merges, bgSprite, statusSprite, selectedObject, animation)

	bool merges = false;      // for merging stones, not for playing with them
	Ref<Sprite> bgSprite;     // in the colour of the stone's quality
	Ref<Sprite> statusSprite; // shown if the player owns all its footballers; tells whether they start
	Ref<Node> selectedObject;
	Ref<engine::Figure> animation; // where stones are merged
};
