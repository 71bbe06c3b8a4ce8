#include "game/screens/growth/FootballerTradeCell.h"

void FootballerTradeCell::initCell() {
	show(*userFootballer, userFootballer->selected);
	qualitySprite->color = Color::hex(userFootballer->selected ? 0x808080 : 0xFFFFFF);
	yuanfenObject->setActive(userFootballer->isYuanfen);
	get<Sprite>()->setSprite(userFootballer->selected ? "panel_row_selected" : "panel_row");
}
