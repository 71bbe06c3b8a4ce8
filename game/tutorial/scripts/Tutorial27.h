#pragma once

#include "game/tutorial/TutorialScript.h"

// Ties footballers together with a first bond stone.
class Tutorial27 : public TutorialScript {
protected:
	Routine play() override;

private:
	COMPONENT(Tutorial27)
};
