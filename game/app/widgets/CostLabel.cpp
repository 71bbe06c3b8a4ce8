#include "game/app/widgets/CostLabel.h"

BOUND_MEMBERS(CostLabel)
BOUND_HANDLERS(CostLabel)

void CostLabel::show(std::int64_t cost, std::int64_t owned) {
	setText(std::to_string(cost));
	const bool isShort = owned < cost;
	if (onGold) {
		color = Color::hex(isShort ? 0xA81E14 : 0x3A2500);
		return;
	}
	color = Color::hex(isShort ? 0xFF8A80 : 0xF4F7FB);
	outline = isShort ? std::optional(Color::hex(0x0E1B2E)) : std::nullopt; // else red drowns in a blue button
}
