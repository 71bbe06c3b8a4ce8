#include "game/app/widgets/BaseAnimationView.h"

#include "engine/core/Numbers.h"

#include <cmath>

std::int64_t BaseAnimationView::increaseLabel(float rate, std::int64_t targetIntegral, std::int64_t baseValue) {
	const auto gained = engine::roundNearest<std::int64_t>(double(targetIntegral) * double(rate));
	return baseValue + (std::abs(gained) > std::abs(targetIntegral) ? targetIntegral : gained);
}

float BaseAnimationView::increaseAlpha(float rate, float targetAlpha, float baseValue) {
	const float gained = rate * targetAlpha;
	return baseValue + (std::abs(gained) > std::abs(targetAlpha) ? targetAlpha : gained);
}

Routine BaseAnimationView::disappear(std::vector<Ref<Widget>> fading, Ref<Node> blackCoverObj) {
	std::vector<float> alphas;
	for (const auto& widget : fading) alphas.push_back(widget->alpha());
	for (float time = 0; time < baseDisappearTime; co_await nextFrame()) {
		time += labelIncreaseSecond;
		for (std::size_t i = 0; i < fading.size(); ++i)
			if (fading[i]) fading[i]->setAlpha(disappearWiget(time / baseDisappearTime, alphas[i]));
	}
	if (blackCoverObj) blackCoverObj->setActive(false);
	co_await nextFrame();
}
