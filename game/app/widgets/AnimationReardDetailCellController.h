#pragma once

#include "game/app/Toolkit.h"

// The animation with which a reward cell appears; it can be cut short.
class AnimationReardDetailCellController : public Component {
public:
	void initMyController(bool skiped) { animator->skip = skiped; }
	void skipMyAnimation() {
		if (!animator->hasPlayed()) animator->skip = true;
	}

private:
	BIND(AnimationReardDetailCellController, animator)

	Ref<engine::LayoutAnimation> animator;
};
