#pragma once

#include "game/tutorial/TutorialScript.h"

// The way to the elite tollgates.
class Tutorial12 : public TutorialScript {
protected:
	Routine play() override;

private:
	COMPONENT(Tutorial12)
};

// The first match against an elite team.
class Tutorial13 : public TutorialScript {
protected:
	Routine play() override;

private:
	COMPONENT(Tutorial13)
};
