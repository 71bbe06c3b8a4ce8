#pragma once

#include "game/app/Toolkit.h"

#include <cstdint>
#include <vector>

// What the popups after a match against another manager have in common: they count up and fade away.
class BaseAnimationView : public Component {
public:
	// Values on their way; `rate` is the part of the way that is done.
	static std::int64_t increaseLabel(float rate, std::int64_t targetIntegral, std::int64_t baseValue);
	static float increaseAlpha(float rate, float targetAlpha, float baseValue);
	static float disappearWiget(float rate, float baseAlpha) { return increaseAlpha(rate, -baseAlpha, baseAlpha); }

protected:
	static constexpr float fps = 24;                    // for pauses that are given in frames
	static constexpr float baseIncreaseTime = 0.5f;     // seconds that a number counts up
	static constexpr float baseDisappearTime = 0.5f;    // and that something fades
	static constexpr float labelIncreaseSecond = 0.01f; // that a frame adds to either

	// Fades these, then hides the cover behind the popup.
	static Routine disappear(std::vector<Ref<Widget>> fading, Ref<Node> blackCoverObj);

private:
	COMPONENT(BaseAnimationView)
};
