#include "game/opening/match/TShemendian.h"

namespace zuqiu {

void TShemendian::onLateUpdate() {
	const Vec2 place = pitch->toScreen(position());
	shemendianModel->node().setPosition({place.x, place.y, position().y});
}

} // namespace zuqiu
