#pragma once

#include "game/tutorial/TutorialScript.h"

// Hands out a piece of equipment, and improves it.
class Tutorial9 : public TutorialScript {
protected:
	Routine play() override;

private:
	COMPONENT(Tutorial9)
};

// Improves a skill of the best footballer on the pitch.
class Tutorial10 : public TutorialScript {
protected:
	Routine play() override;

private:
	COMPONENT(Tutorial10)
};

// The first visit to the training of single abilities.
class Tutorial15 : public TutorialScript {
protected:
	Routine play() override;

private:
	COMPONENT(Tutorial15)
};
