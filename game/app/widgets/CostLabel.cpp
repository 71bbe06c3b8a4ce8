#include "game/app/widgets/CostLabel.h"

#include "game/app/display/TextColors.h"

BOUND_MEMBERS(CostLabel)
BOUND_HANDLERS(CostLabel)

void CostLabel::show(std::int64_t cost, std::int64_t owned) {
	setText(std::to_string(cost));
	if (auto* button = node().getAbove<Button>()) button->seenFirst = true;
	const bool isShort = owned < cost;
	if (onGold) {
		color = isShort ? Color::hex(0xA81E14) : TextColors::onGold;
		return;
	}
	color = isShort ? Color::hex(0xFF8A80) : TextColors::usual;
	outline = isShort ? std::optional(Color::hex(0x0E1B2E)) : std::nullopt; // otherwise red is lost on a blue button
}
