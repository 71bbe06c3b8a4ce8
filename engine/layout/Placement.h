#pragma once

#include "engine/core/Component.h"

#include <optional>

namespace engine {

// A component that fits things to the screen in code. It is called when the window has changed its shape and everything
// else is in its new place.
class FollowsScreen {
public:
	virtual void followScreen() = 0;

protected:
	~FollowsScreen() = default;
};

// Keeps a node at an edge or corner of its surroundings, or as large as them, on screens of every shape. They are the
// nearest widget above that has a size, or else the visible area.
class Placement : public Component {
public:
	struct Anchor {
		Vec2 edge{0.5f, 0.5f}; // 0 0 is the lower left corner, 1 1 the upper right one
		bool ofScreen = false;
	};
	std::optional<Anchor> anchor; // its node's own position is the offset from there
	std::optional<Vec2> inset;    // its widget fills its surroundings, less this much on each side

	void place();
	static void placeBelow(const Node& node); // for code that has resized the node

private:
	Rect around(bool screen) const; // in the parent's units
	void moveTo(const Vec3& position);
	std::optional<Vec3> offset;
};

} // namespace engine
