#pragma once

#include "game/app/Toolkit.h"

namespace zuqiu {

// The gauge of a team's rage: a half circle that turns with the value, and its mark that stays upright.
class DanderView : public Component {
public:
	float value() const { return danderValue; }
	void setValue(float value);      // 0 to 1
	void setBurning(bool isBurning); // a full one burns down

private:
	Ref<Node> progress;
	float initRotate = 40; // at 0, in degrees
	float danderValue = 0;

	BIND(DanderView, progress, initRotate)
};

} // namespace zuqiu
