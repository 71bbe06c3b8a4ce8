#pragma once

#include "game/tutorial/TutorialScript.h"

// The first fragments of a footballer, and what becomes of them.
class Tutorial14 : public TutorialScript {
protected:
	Routine play() override;

private:
	COMPONENT(Tutorial14)
};
