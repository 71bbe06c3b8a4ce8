#pragma once

#include "game/tutorial/TutorialScript.h"

// Raises a footballer's level with fighting spirit.
class Tutorial8 : public TutorialScript {
protected:
	Routine play() override;

private:
	COMPONENT(Tutorial8)

	static bool openLevelUp();
};
