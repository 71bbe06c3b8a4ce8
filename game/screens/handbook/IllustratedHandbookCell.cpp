#include "game/screens/handbook/IllustratedHandbookCell.h"

void IllustratedHandbookCell::show(const IllustratedHandbookInfo& card) {
	cardId = card.id;
	container->show(card);
	for (Node* part : container->node().children())
		if (Widget* widget = part->get<Widget>()) widget->color = Color::hex(card.owned ? 0xFFFFFF : 0x808080);
	lockObject->setActive(!card.owned);
	approachDesc->setText(card.getApproachDesc());
}
