#pragma once

#include "game/app/Toolkit.h"

#include <string>

// Something that joins a page of the comic at its time, perhaps with a sound. Until then nothing below it is there, so its
// figures and tweens begin with it.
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
