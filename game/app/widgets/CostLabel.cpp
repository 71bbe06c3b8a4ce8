#include "game/app/widgets/CostLabel.h"

void CostLabel::show(std::int64_t cost, std::int64_t owned) {
	setText(std::to_string(cost));
	color = owned < cost ? Color::hex(0xFF6B63) : Color::hex(0xF4F7FB);
}
