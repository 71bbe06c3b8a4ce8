#pragma once

#include "engine/layout/Binding.h"
#include "engine/skeleton/Figure.h"
#include "game/match/MatchObject.h"

namespace zuqiu {

// An effect that a skill shows on a player.
class SkillModel : public engine::Component {
public:
	Ref<engine::Figure> skeletonAnimation;
	float zIndex = 0; // 1 in front of the player, -1 behind him

	static SkillModel* generateModel(float zIndex);

private:
	BIND(SkillModel, skeletonAnimation)
};

} // namespace zuqiu
