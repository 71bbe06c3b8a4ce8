#pragma once

#include "game/app/Toolkit.h"

#include <string>

// Something that joins a page of the comic at its time, perhaps with a sound. Until then nothing below it is there, so its
// figures and tweens begin with it.
class ManhuaCue : public Component {
protected:
	void onStart() override;

private:
	BIND(ManhuaCue, after, until, growsFrom, sound, ambience)

	Routine play();

	float after = 0; // seconds
	float until = 0; // when it leaves again; 0: never
	float growsFrom = 1;
	std::string sound;
	std::string ambience; // a sound that goes on until the page is turned
};
