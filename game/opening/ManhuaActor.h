#pragma once

#include "game/app/Toolkit.h"

#include "engine/skeleton/Figure.h"

#include <string>

// A figure of the comic that does something once, after a while, and then goes on as before, or keeps doing it. If it
// did nothing before, it stays as that leaves it.
class ManhuaActor : public Component {
protected:
	void onStart() override;

private:
	BIND(ManhuaActor, acts, after, keeps)

	Routine act();

	std::string acts; // an animation
	float after = 0;  // seconds
	bool keeps = false;
};
