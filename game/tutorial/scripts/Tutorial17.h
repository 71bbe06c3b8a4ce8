#pragma once

#include "game/tutorial/TutorialScript.h"

// The way to the first ranking match.
class Tutorial17 : public TutorialScript {
protected:
	Routine play() override;

private:
	COMPONENT(Tutorial17)
};
