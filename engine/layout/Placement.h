#pragma once

#include "engine/core/Component.h"

#include <optional>

namespace engine {

// What code has fitted to the screen. It is told when the window has got another shape and everything stands in its place
// there.
class FollowsScreen {
public:
	virtual void followScreen() = 0;

protected:
	~FollowsScreen() = default;
};

// Keeps a node at an edge or corner of what is around it, or as large as that, on screens of every shape. Around it is
// the nearest widget above that has a size, else the visible area.
class Placement : public Component {
public:
	struct Anchor {
		Vec2 edge{0.5f, 0.5f}; // 0 0 is the lower left corner, 1 1 the upper right one
		bool ofScreen = false;
	};
	std::optional<Anchor> anchor; // its node's own position is the offset from there
	std::optional<Vec2> inset;    // gives its widget the size around it, less this much on either side

	void place();
	static void placeBelow(const Node& node); // code has given the node another size

private:
	Rect around(bool screen) const; // in the parent's units
	void moveTo(const Vec3& position);
	std::optional<Vec3> offset;
};

} // namespace engine
