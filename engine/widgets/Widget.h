#pragma once

#include "engine/core/Component.h"
#include "engine/core/Handler.h"

#include <optional>

namespace engine {

class Canvas;

// Anything visible that has a size. Widgets of one layer are drawn by sorting order, then by the depth of their panel
// and their own, then by z (the smaller in front), then in tree order.
class Widget : public Component {
public:
	Vec2 size() const { return area; }
	virtual void setSize(Vec2 size) { setArea(size); }
	float width() const { return area.x; }
	float height() const { return area.y; }

	Vec2 pivot{0.5f, 0.5f}; // the point of the widget that lies at the node's place: 0 0 is the lower left corner
	int depth = 0;
	std::optional<int> order; // sorting order; if unset, that of the nearest widget or panel above
	Color color;              // multiplied into the picture; its alpha also fades all widgets below the node

	// Around the node's own place, in its units.
	Rect bounds() const { return {-pivot.x * area.x, -pivot.y * area.y, area.x, area.y}; }
	float alpha() const { return color.a; }
	void setAlpha(float alpha) { color.a = alpha; }

	// Draws itself at its node's place. `faded` is its colour with the alpha of everything above it.
	virtual void draw(Canvas& canvas, Color faded);
	// Whether everything it draws lies within its bounds, so that it can be skipped when those can't be seen.
	virtual bool staysInside() const { return true; }

protected:
	void setArea(Vec2 size);

private:
	Vec2 area;
};

// The common parent of everything on one level: an open screen, an overlay, the dragged card. Layers are drawn, and
// take touches, in tree order.
class Layer : public Component {};

// Clips what is below it to its own rectangle, touches included, and gives it a common depth.
class Panel : public Widget {
public:
	bool clips = true;
	Vec2 clipOffset; // moves the visible area relative to the node: scrolling moves both in opposite directions

	Rect clipArea() const { // around the node's own place
		const Rect own = bounds();
		return {own.left + clipOffset.x, own.bottom + clipOffset.y, own.width, own.height};
	}
};

// The rectangle around all shown widgets below the node, in the node's units.
Rect contentBounds(const Node& node);

// The upright rectangle around the area when it has been moved and turned.
Rect boundsOf(const Transform& transform, const Rect& area);
// The same on the screen, for an area around the node's place.
Rect onScreen(const Node& node, const Rect& area);

} // namespace engine
