#pragma once

#include "game/app/Toolkit.h"

// The controller of the guided first steps, which run while it is enabled. A game built without the tutorial has none.
class GuidedTutorial : public Component {
public:
	static inline GuidedTutorial& (*create)(Node& parent) = nullptr;

	virtual bool isDoingTask() const = 0;  // a script is under way: screens show no hints of their own
	virtual bool holdsScreen() const = 0;  // it points at something on the screen, which must stay open
	virtual void refreshCheckStatus() = 0; // the player's data has changed
};
