#pragma once

#include "game/app/Toolkit.h"

#include <vector>

// Blocks touches on the whole screen except for two rectangles, for a drag from one to the other. A press anywhere else
// darkens everything but these two, which shows that it does nothing now.
class TwoRectCollider : public Component {
public:
	engine::Rect rect1, rect2; // the first is the left one
	void refreshCollider();

private:
	BIND(TwoRectCollider, widgets, shades)
	HANDLERS(TwoRectCollider, darken)

	void darken();

	std::vector<Ref<Widget>> widgets; // seven, placed by their lower left corners
	std::vector<Ref<Sprite>> shades;  // of the same sizes
};
