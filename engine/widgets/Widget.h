#pragma once

#include "engine/core/Component.h"
#include "engine/core/Handler.h"

#include <optional>

namespace engine {

class Canvas;

// Anything with a size that can be seen. Widgets of one layer are drawn by sorting order, then by the depth of their
// panel and their own, then by z (the smaller in front), then in tree order.
class Widget : public Component {
public:
	Vec2 size() const { return area; }
	virtual void setSize(Vec2 size) { setArea(size); }
	float width() const { return area.x; }
	float height() const { return area.y; }

	Vec2 pivot{0.5f, 0.5f}; // the point of the widget that stands at the node's place: 0 0 is the lower left corner
	int depth = 0;
	std::optional<int> order; // sorting order; without one, that of the nearest widget or panel above counts
	Color color;              // multiplied into the picture; its alpha also fades all widgets below the node

	// Around the node's own place, in its units.
	Rect bounds() const { return {-pivot.x * area.x, -pivot.y * area.y, area.x, area.y}; }
	float alpha() const { return color.a; }
	void setAlpha(float alpha) { color.a = alpha; }

	// Draws itself at its node's place, `faded` being its colour with the alpha of all above it.
	virtual void draw(Canvas& canvas, Color faded);
	// Whether all that it draws lies within its bounds: then it is left out where these can't be seen.
	virtual bool staysInside() const { return true; }

protected:
	void setArea(Vec2 size);

private:
	Vec2 area;
};

// The common parent of what belongs on one level: each open screen, each overlay, the dragged card. Layers are drawn,
// and take touches, in tree order.
class Layer : public Component {};

// Clips what is below it to its own rectangle, touches included, and gives it a common depth.
class Panel : public Widget {
public:
	bool clips = true;
	Vec2 clipOffset; // moves the visible area against the node: scrolling moves both in opposite directions

	Rect clipArea() const { // around the node's own place
		const Rect own = bounds();
		return {own.left + clipOffset.x, own.bottom + clipOffset.y, own.width, own.height};
	}
};

// Answers the size that holds all shown widgets below the node, in the node's units.
Rect contentBounds(const Node& node);

// The upright rectangle that holds the area when it has been moved and turned.
Rect boundsOf(const Transform& transform, const Rect& area);
// The same on the screen, for an area around the node's place.
Rect onScreen(const Node& node, const Rect& area);

} // namespace engine
