#include "game/app/widgets/SimpleQiuyuanCell.h"

#include "game/app/display/ShirtName.h"

#include <algorithm>

BOUND_MEMBERS(SimpleQiuyuanCell, head, stars, plate, nameLabel)
BOUND_HANDLERS(SimpleQiuyuanCell)

void SimpleQiuyuanCell::show(const std::string& name, std::int64_t cardId, const std::string& quality, int awakenings,
	int most, FootballerHead::Shirt shirt) {
	head->show(cardId, quality, shirt);
	stars->show(most, awakenings);
	nameLabel->setText(shirtName(name));
	fitName();
}

void SimpleQiuyuanCell::fitName() {
	constexpr float edges = 12;
	const float length = nameLabel->textSize().x, shown = std::min(length, room - edges);
	nameLabel->node().setScale({length > 0 ? shown / length : 1, 1, 1});
	plate->setSize({std::max(shown + edges, headWidth), plateHeight});
}
