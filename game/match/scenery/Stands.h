#pragma once

#include "game/match/scenery/Perspective.h"

namespace zuqiu {

// One side of the stadium: its lowest step runs behind the boards from one end to the other, and those above it lie
// further outwards.
struct Stand {
	engine::Vec3 from, to;
	engine::Vec3 outwards; // one unit long
};

// Draws the steps, and the people who stand on them in rows. When they cheer, all of them jump.
void drawStands(engine::Canvas& canvas, const Perspective& view, std::span<const Stand> stands, bool cheers);

} // namespace zuqiu
