#pragma once

#include "game/tutorial/TutorialScript.h"

// The first devil training, with the best footballer for it.
class Tutorial26 : public TutorialScript {
protected:
	Routine play() override;

private:
	COMPONENT(Tutorial26)
};
