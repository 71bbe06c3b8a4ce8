#pragma once

#include "game/app/Toolkit.h"

#include <vector>

// Keeps touches from the whole screen but two rectangles, for a drag from one to the other. Whoever presses something else
// sees that it takes no press now: all but these two goes dark.
class TwoRectCollider : public Component {
public:
	engine::Rect rect1, rect2; // the first is the left one
	void refreshCollider();

private:
	BIND(TwoRectCollider, widgets, shades)
	HANDLERS(TwoRectCollider, darken)

	void darken();

	std::vector<Ref<Widget>> widgets; // seven, with the lower left corner at their place
	std::vector<Ref<Sprite>> shades;  // of the same sizes
};
