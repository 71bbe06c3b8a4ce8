#include "game/match/screens/result/CountUp.h"

#include "engine/core/Numbers.h"

#include <cstdlib>

namespace zuqiu {

engine::Routine countUp(float duration, std::function<void(float part)> show) {
	constexpr float step = 0.01f;
	for (float time = 0; time < duration;) {
		time += step;
		show(time / duration);
		co_await engine::nextFrame();
	}
}

std::int64_t increaseLabel(float part, std::int64_t target, std::int64_t base) {
	const auto grown = engine::roundNearest<std::int64_t>(double(target) * part);
	return base + (std::abs(grown) > std::abs(target) ? target : grown);
}

} // namespace zuqiu
