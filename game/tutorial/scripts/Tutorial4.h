#pragma once

#include "game/tutorial/TutorialScript.h"

// Puts a reserve into the team.
class Tutorial4 : public TutorialScript {
protected:
	Routine play() override;

private:
	COMPONENT(Tutorial4)
};
