#include "game/screens/growth/FootballerTradeCell.h"

void FootballerTradeCell::show(const UserFootballer4Trade& footballer) {
	TickableCard::show(footballer, footballer.selected);
	qualitySprite->color = Color::hex(footballer.selected ? 0x808080 : 0xFFFFFF);
	yuanfenObject->setActive(footballer.isYuanfen);
	get<Sprite>()->setSprite(footballer.selected ? "panel_row_selected" : "panel_row");
}
