#pragma once

#include "game/app/Toolkit.h"

// A star on the result screen: the word "won" shakes when it lands.
class StarAnimationEvent : public Component {
public:
	void triggerWinSpriteShake();

private:
	BIND(StarAnimationEvent, winSpriteObj)
	HANDLERS(StarAnimationEvent, triggerWinSpriteShake)

	Ref<engine::LayoutAnimation> winSpriteObj;
};
