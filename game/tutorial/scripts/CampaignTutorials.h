#pragma once

#include "game/tutorial/TutorialScript.h"

// The way into the campaign, to the first tollgate.
class Tutorial1 : public TutorialScript {
protected:
	Routine play() override;

private:
	COMPONENT(Tutorial1)
};

// The first match. A panel asks before it whether to begin.
class Tutorial2 : public TutorialScript {
protected:
	Routine play() override;

private:
	COMPONENT(Tutorial2)
};

// The way to the second tollgate.
class Tutorial5 : public TutorialScript {
protected:
	Routine play() override;

private:
	COMPONENT(Tutorial5)
};

// The second match.
class Tutorial6 : public TutorialScript {
protected:
	Routine play() override;

private:
	COMPONENT(Tutorial6)
};
