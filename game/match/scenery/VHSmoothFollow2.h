#pragma once

#include "engine/core/Component.h"
#include "game/match/MatchObject.h"

namespace zuqiu {

// Keeps its node at its first offset from another one, following it at an even speed.
class VHSmoothFollow2 : public engine::Component {
public:
	Ref<engine::Node> target;
	float speed = 0.3f; // units per second

protected:
	void onStart() override {
		if (target) deltaVector = node().worldPosition() - target->worldPosition();
	}
	void onLateUpdate() override {
		if (!target) return;
		const Vec3 here = node().worldPosition(), goal = target->worldPosition() + deltaVector;
		node().setWorldPosition(engine::moveTowards(here, {goal.x, goal.y, here.z}, speed * MatchObject::deltaTime));
	}

private:
	Vec3 deltaVector;
};

} // namespace zuqiu
