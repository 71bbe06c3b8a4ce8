#pragma once

#include "game/opening/ManhuaCue.h"

#include <string>

// A caption or a speech bubble of the comic: a text in a box of the size that it needs. If it has a tail, that points
// from the box towards the speaker's mouth.
class ManhuaText : public ManhuaCue {
protected:
	void onCreate() override;

private:
	BIND(ManhuaText, key, mouth, box, label, outside, tail)

	std::string key;
	Vec2 mouth; // from the middle of the box
	Ref<Widget> box;
	Ref<Label> label;
	Ref<Widget> outside; // what is seen of the tail
	Ref<Node> tail;
};
