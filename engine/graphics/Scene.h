#pragma once

#include "engine/core/Vector.h"

#include <compare>
#include <functional>

namespace engine {

class Canvas;
class Node;
class Widget;

// The order of drawing: the greater is in front.
struct Rank {
	int layer = 0;
	int order = 0;
	int panelDepth = 0;
	int depth = 0;
	int nearness = 0; // from z
	int index = 0;    // in tree order
	auto operator<=>(const Rank&) const = default;
};

// A node that is shown, and what it takes from those above.
struct Shown {
	Node& node;
	Widget* widget; // null if the node has none
	Rank rank;
	Rect clip;       // what the panels above leave visible
	float alpha = 1; // of all widgets above
};

// Visits every shown node in tree order, but none below an empty clip area.
void eachShown(Rect view, const std::function<void(const Shown&)>& visit);

void drawScene(Canvas& canvas, Rect view);

} // namespace engine
