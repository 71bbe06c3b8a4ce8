#include "game/match/scenery/VHSmoothFollow.h"

#include "engine/core/Stage.h"
#include "engine/graphics/Screen.h"

namespace zuqiu {

void VHSmoothFollow::onCreate() {
	constexpr float tilt = -42.3f; // looks at the centre spot
	const bool isWide = !engine::Screen::exists() || engine::Screen::current().isWide();
	initPosition = isWide ? Vec3{0, -1.32f, -1.45f} : Vec3{0, -1.5f, -1.65f};
	node().setWorldPosition(initPosition);
	node().setRotation({tilt, 0, 0});
}

void VHSmoothFollow::onUpdate() {
	if (!target) {
		node().setWorldPosition(initPosition);
		target = pitch->ball;
		if (!target) return;
		lastPosition = target->worldPosition();
		mudi = initPosition;
	}
	follow();
}

void VHSmoothFollow::follow() {
	const Vec3 place = target->worldPosition();
	const Vec3 moved = place - lastPosition;
	lastPosition = place;
	mudi += Vec3{0.95f * moved.x, 0.7f * moved.y, moved.z};

	constexpr float perSecond = 4;
	const Vec3 here = node().worldPosition();
	const float step = engine::distance(here, mudi) * perSecond * engine::Stage::frameTime;
	node().setWorldPosition(engine::moveTowards(here, mudi, step));
}

} // namespace zuqiu
