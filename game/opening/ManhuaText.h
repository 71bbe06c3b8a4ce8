#pragma once

#include "game/opening/ManhuaCue.h"

#include <string>

// What the comic tells, or somebody in it says: a text in a box as large as it needs. If it has a tail, that leads from the
// box towards the speaker's mouth.
class ManhuaText : public ManhuaCue {
protected:
	void onCreate() override;

private:
	BIND(ManhuaText, key, mouth, box, label, tail)

	std::string key;
	Vec2 mouth; // from the middle of the box
	Ref<Widget> box;
	Ref<Label> label;
	Ref<Node> tail;
};
