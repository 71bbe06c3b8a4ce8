#include "game/match/pitch/Pitch.h"

#include "game/match/Config.h"
#include "game/match/pitch/Qiumen.h"

namespace zuqiu {

BOUND_MEMBERS(Pitch, worldCamera, screen)
BOUND_HANDLERS(Pitch)

void Pitch::initQiumen() {
	for (const int group : {GROUP_LEFT, GROUP_RIGHT}) {
		auto& goal = addObject<Qiumen>("qiumen");
		goal.pitch = this;
		goal.group = group;
		goal.centre = {group == GROUP_LEFT ? -Config::HALF_QIUCHANG_WIDTH : Config::HALF_QIUCHANG_WIDTH, 0};
		goal.setPosition(goal.centre);
		(group == GROUP_LEFT ? leftQiumen : rightQiumen) = &goal;
	}
}

Vec2 Pitch::toScreen(const Vec3& place) const {
	return worldCamera->toScreen(node().toWorld(place));
}

} // namespace zuqiu
