#pragma once

#include "game/tutorial/TutorialScript.h"

// Raises a footballer's level with two cards.
class Tutorial7 : public TutorialScript {
protected:
	Routine play() override;

private:
	COMPONENT(Tutorial7)
};
