#pragma once

#include "game/app/Toolkit.h"

#include "engine/skeleton/Figure.h"

// One page of the comic.
class ManhuaStep : public Component {
public:
	Ref<engine::Figure> skeletonAnimation;

private:
	BIND(ManhuaStep, skeletonAnimation)
};
