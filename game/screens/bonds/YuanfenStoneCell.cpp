#include "game/screens/bonds/YuanfenStoneCell.h"

#include "engine/core/Clock.h"
#include "game/app/display/StonePicture.h"
#include "game/data/SceneParameters.h"
#include "game/screens/bonds/YuanfenStonesView.h"

#include <algorithm>

void YuanfenStoneCell::onCreate() {
	node().add<engine::ScrollDrag>();
	picked.add({this, &YuanfenStoneCell::pickUp});
}

void YuanfenStoneCell::show(const UserYuanfenStoneView& stone) {
	this->stone = stone;
	bgSprite->setSprite(stonePicture(*stone.yuanfenStone));
	stoneSprite->setSprite(stonePicture(*stone.yuanfenStone, "stone_"));
	nameLabel->setText(stone.yuanfenStone->localizedName());
	statusSprite->setActive(stone.allOwned);
	const auto& made = SceneParameters::NEW_STONES;
	newObject->setActive(std::ranges::find(made, stone.id) != made.end());
}

void YuanfenStoneCell::showInSlot(bool inSlot) {
	stockObject->setActive(!inSlot);
	stoneSprite->setActive(inSlot);
}

// On the page where stones are sold, none can be dragged, and a tick is the only mark.
void YuanfenStoneCell::refresh(std::int64_t selectedId) {
	selectedObject->setActive(canDrag && stone.id == selectedId);
	sellObject->setActive(stone.selected);
	constexpr float dark = 0.5f;
	for (const auto& picture : {bgSprite, stoneSprite, newObject})
		picture->color = stone.selected ? Color{dark, dark, dark} : Color{};
}

void YuanfenStoneCell::click() {
	constexpr double doubleClick = 0.4; // seconds
	const double now = engine::Clock::gameTime();
	const bool isSecond = lastClick >= 0 && now - lastClick < doubleClick;
	lastClick = isSecond ? -1 : now;
	view->clickCell(*this, isSecond);
}

void YuanfenStoneCell::pickUp() {
	view->focusCell(stone);
	showInSlot(true);
}
