#pragma once

#include "game/app/Toolkit.h"

#include "engine/skeleton/Figure.h"

// One page of the comic.
class ManhuaStep : public Component {
public:
	Ref<engine::Figure> skeletonAnimation; // the camera
	Ref<Node> page;                        // what it moves over

private:
	BIND(ManhuaStep, skeletonAnimation, page)
};
