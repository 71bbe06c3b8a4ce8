#pragma once

#include "game/app/Toolkit.h"

#include <cstdint>

// A star for each awakening that a footballer can have; those that he has had shine.
class EvolveStars : public Component {
public:
	void show(std::int32_t possible, std::int32_t done) {
		for (std::size_t i = 0; i < stars.size(); ++i) {
			stars[i]->setActive(std::int32_t(i) < possible);
			stars[i]->setSprite(std::int32_t(i) < done ? "star" : "star_gray");
		}
	}

private:
	BIND(EvolveStars, stars)

	std::vector<Ref<Sprite>> stars;
};
