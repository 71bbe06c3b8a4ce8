#pragma once

#include "game/app/Toolkit.h"

#include "engine/skeleton/Figure.h"

#include <string>

// A figure of the comic that does something at its time, once, and then goes on as before. One that did nothing before stays
// as it ends.
class ManhuaActor : public Component {
protected:
	void onStart() override;

private:
	BIND(ManhuaActor, acts, after)

	Routine act();

	std::string acts; // an animation
	float after = 0;  // seconds
};
