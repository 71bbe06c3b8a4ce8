#include "game/screens/bonds/YuanfenStoneSlot.h"

#include "game/data/bond/YuanfenStone.h"

static Color slotColor(std::int32_t quality) {
	switch (quality) {
	case YuanfenStone::QUALITY_ORANGE:
		return Color::hex(0xFF9F00);
	case YuanfenStone::QUALITY_PURPLE:
		return Color::hex(0x8956A1);
	case YuanfenStone::QUALITY_RED:
		return Color::hex(0xEB2D2E);
	default:
		return {0, 0, 0, 0};
	}
}

void YuanfenStoneSlot::refresh(std::int64_t selectedId) {
	bgSprite->setActive(bool(cell));
	selectedObject->setActive(cell && cell->stone.id == selectedId);
	statusSprite->setActive(cell && cell->stone.isAllOwned());
	if (!cell) return;
	bgSprite->color = slotColor(cell->stone.yuanfenStone->quality);
	const char* const atWork = cell->stone.isComplete() ? "status_2" : "status_3";
	statusSprite->setSprite(merges ? "status_1" : atWork);
}

void YuanfenStoneSlot::clear() {
	if (cell) cell->destroy();
	cell = nullptr;
	if (animation) animation->setActive(false);
	refresh(0);
}

void YuanfenStoneSlot::merge() {
	animation->setActive(true);
	animation->reset();
	animation->end.add({this, &YuanfenStoneSlot::clear});
	animation->queue(0, "hecheng_1_1_" + std::to_string(index), false);
}
