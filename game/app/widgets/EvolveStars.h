#pragma once

#include "game/app/Toolkit.h"

#include <cstdint>

// A star for each awakening that a footballer can have. Those he has had shine.
class EvolveStars : public Component {
public:
	void show(std::int32_t possible, std::int32_t done);

private:
	BOUND(EvolveStars)

	std::vector<Ref<Sprite>> stars;
};
