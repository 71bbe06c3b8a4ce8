#include "game/screens/arena/ArenaMeleeCell.h"

#include <algorithm>
#include <cmath>

void ArenaMeleeCell::onUpdate() {
	constexpr float vanishes = 2000; // this far from the middle
	const auto* scroll = node().getAbove<ScrollView>();
	if (!scroll || !scroll->node().parent()) return;
	const float way = scroll->node().parent()->toLocal(node().toWorld({})).x;
	const float scale = std::max(0.f, 1 - std::abs(way) / vanishes);
	logo->setScale({scale, scale, 1});
}
