#pragma once

#include "game/tutorial/TutorialScript.h"

// The first recruit, which is free.
class Tutorial3 : public TutorialScript {
protected:
	Routine play() override;

private:
	COMPONENT(Tutorial3)
};
