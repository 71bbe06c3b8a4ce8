#include "game/app/widgets/StarAnimationEvent.h"

void StarAnimationEvent::triggerWinSpriteShake() {
	winSpriteObj->play();
}
