#pragma once

#include "engine/core/Handler.h"
#include "engine/widgets/Widget.h"

#include <optional>

namespace engine {

// One finger, or the mouse, while it is down.
struct Pointer {
	int id = 0;
	Vec2 place;            // in units from the middle of the screen
	Vec2 movement;         // since the last frame
	Vec2 total;            // since it went down
	bool dragging = false; // moved too far for a click
};

// Where a node takes touches. It has the size of its node's widget unless it is given one. A click goes to the topmost
// active area under the pointer; one without handlers blocks what is below it. A touch that became a drag or a scroll
// gives no click, and a drag keeps its area until the release.
class TouchArea : public Component {
public:
	std::optional<Vec2> areaSize;
	Vec2 centre;
	bool passesOn = false; // what is below is touched too

	Actions press;
	Actions release; // also when the pointer has left the area meanwhile
	Actions click;
	Handlers<const Pointer&> dragStart;
	Handlers<const Pointer&> drag;
	Handlers<const Pointer&> dragEnd;
	Handlers<Node&> drop;  // another node was dragged and let go over this one
	Handlers<float> wheel; // notches, up is positive

	Rect area() const; // around the node's own place
	bool isPressed() const { return pressed; }

private:
	friend class Touch;
	bool pressed = false;
};

// The pointers on the screen, and what each of them holds.
class Touch {
public:
	static Touch& current();

	// What a window or a test reports; it is acted on in the frame's input step.
	void down(int id, Vec2 place);
	void move(int id, Vec2 place);
	void up(int id, Vec2 place);
	void wheel(Vec2 place, float notches);

	void step();
	// The topmost active touch area at that place, or null. `except` and all below it is looked through.
	TouchArea* at(Vec2 place, const Node* except = nullptr) const;
	// Ends the press of this area and all below it: no click, no further drag.
	void letGo(const Node& node);
	const Pointer* pointer(const TouchArea& area) const; // that holds it
	bool enabled = true;
};

} // namespace engine
