#pragma once

#include "game/app/Toolkit.h"

#include <string>

// Something that appears on a page of the comic after a while, perhaps with a sound. Until then everything below it is
// inactive, so its figures and tweens begin with it.
class ManhuaCue : public Component {
protected:
	void onStart() override;

private:
	BIND(ManhuaCue, after, growsFrom, sound, ambience)

	Routine join();

	float after = 0; // seconds
	float growsFrom = 1;
	std::string sound;
	std::string ambience; // a sound that goes on until the page is turned
};
