#pragma once

#include "game/tutorial/TutorialScript.h"

// The club's office: its level, the sponsors' tasks and their money.
class Tutorial11 : public TutorialScript {
protected:
	Routine play() override;

private:
	COMPONENT(Tutorial11)
};

// The first auction.
class Tutorial16 : public TutorialScript {
protected:
	Routine play() override;

private:
	COMPONENT(Tutorial16)

	Routine chooseLevel();
	Routine open();
	static std::size_t chosenLevel(); // from 0
};
