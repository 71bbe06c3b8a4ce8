#pragma once

#include "game/tutorial/TutorialScript.h"

// The way into the arena, and how its season goes.
class Tutorial19 : public TutorialScript {
protected:
	Routine play() override;

private:
	COMPONENT(Tutorial19)
};
