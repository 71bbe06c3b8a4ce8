#include "game/app/widgets/EvolveStars.h"

BOUND_MEMBERS(EvolveStars, stars)
BOUND_HANDLERS(EvolveStars)

void EvolveStars::show(std::int32_t possible, std::int32_t done) {
	for (std::size_t i = 0; i < stars.size(); ++i) {
		stars[i]->setActive(std::int32_t(i) < possible);
		stars[i]->setSprite(std::int32_t(i) < done ? "star" : "star_gray");
	}
}
