#pragma once

#include "game/app/Toolkit.h"

// The result screen's stars call this on their way: the word "won" begins to shake.
class StarAnimationEvent : public Component {
public:
	void triggerWinSpriteShake() { winSpriteObj->play(); }

private:
	BIND(StarAnimationEvent, winSpriteObj)
	HANDLERS(StarAnimationEvent, triggerWinSpriteShake)

	Ref<engine::LayoutAnimation> winSpriteObj;
};
