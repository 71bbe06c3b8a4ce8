#pragma once

#include "game/tutorial/TutorialScript.h"

// The endless challenge: its captains, what can be said to them, and the anger that this brings.
class Tutorial18 : public TutorialScript {
protected:
	Routine play() override;

private:
	COMPONENT(Tutorial18)
};
