#pragma once

#include "engine/core/Vector.h"

#include <compare>
#include <functional>

namespace engine {

class Canvas;
class Node;
class Widget;

// Where something stands in the order of drawing: the greater is in front.
struct Rank {
	int layer = 0;
	int order = 0;
	int panelDepth = 0;
	int depth = 0;
	int nearness = 0; // from z
	int index = 0;    // in tree order
	auto operator<=>(const Rank&) const = default;
};

// A shown node on its way to the screen.
struct Shown {
	Node& node;
	Widget* widget; // null where the node has no look
	Rank rank;
	Rect clip;       // what the panels above leave visible
	float alpha = 1; // of all widgets above
};

// Goes through all that is shown, in tree order; what stands below an invisible clip area is left out.
void eachShown(Rect view, const std::function<void(const Shown&)>& visit);

// Draws all that is shown.
void drawScene(Canvas& canvas, Rect view);

} // namespace engine
