#pragma once

#include "engine/input/Touch.h"
#include "engine/widgets/Progress.h"
#include "engine/widgets/Widget.h"

namespace engine {

// Moves the content of its panel by dragging and with the wheel. The content is everything below the node; dragging
// moves the node and shifts its clip area back, so the window stays where it is.
class ScrollView : public Panel {
public:
	enum class Axis { Horizontal, Vertical, Both };
	Axis axis = Axis::Vertical;
	bool springsBack = true; // can be pulled past its ends, and comes back
	Ref<Slider> horizontalBar;
	Ref<Slider> verticalBar;

	// These get the touch's whole movement. The wheel drags, too, until the view comes to rest.
	Handlers<Vec2> dragStart;
	Handlers<Vec2> dragEnd;
	Handlers<> moved;
	Handlers<> touched; // a touch on the view has ended, whether it moved it or not

	void resetPosition(); // to the start of the content
	void restrict(bool atOnce);
	void moveBy(Vec2 distance); // node and clip area together
	void springTo(const Vec3& position, float strength, Action end = {});
	void stopSpring();
	bool isLonger() const; // than its window: there is something to scroll
	bool isSpringing() const { return springing; }
	bool isDragged() const { return scrolling; }
	// If not allowed, the view stays where it is, and a drag under way ends.
	void setDragging(bool allowed);

	// Called by the touch areas below.
	void press();
	void beginDrag(const Pointer& pointer);
	void drag(const Pointer& pointer);
	void release(const Pointer& pointer, bool glides = true);
	void turnWheel(float notches);

protected:
	void onStart() override;
	void onAnimate() override;

private:
	Vec2 along(Vec2 way) const; // the part of it along the view's axis
	Vec2 correction(Vec2 shift = {}) const;
	void stepSpring();
	void stepInertia();
	void showBars();
	void followBar(const Slider& bar);

	bool dragging = true;
	bool held = false;
	bool scrolling = false;
	Vec2 wheeled; // by the wheel, until its spring ends
	Vec2 speed;   // per frame
	Vec2 dragged; // in this frame
	Rect content; // as it was when the view was last touched or set

	bool springing = false;
	Vec3 springTarget;
	float springStrength = 0;
	float springDistance = 0;
	Action springEnd;
	Actions ended; // of springs that a touch has stopped, raised in the next animation step
};

// On a cell: passes drags and the wheel on to the scroll view above. Touch areas below a scroll view do this by
// themselves; it is only needed to move a view other than the nearest, or to switch scrolling off.
class ScrollDrag : public Component {
public:
	Ref<ScrollView> target; // the nearest one above, if none is given
	ScrollView* view() const { return target ? target.get() : node().getAbove<ScrollView>(); }

protected:
	void onDisable() override;
};

// A row of pages: when a drag ends, the view settles on the nearest child, or on the next one in a flick's direction.
class PageSettler : public Component {
public:
	float strength = 8;
	float flick = 0; // a drag longer than this goes on to the next child
	Node* centred() const { return page.get(); }
	void settleOn(Node& child, bool atOnce = false);
	void settle();
	Actions settled;  // reached
	Actions changing; // a new child is on its way to the middle

protected:
	void onStart() override;

private:
	Vec2 wayTo(const Node& child) const; // how far the view has to move
	Node* nearest() const;
	void grabbed(Vec2 total);
	void dragged(Vec2 total);
	void touched();
	void reached();

	Ref<ScrollView> view;
	Ref<Node> page;
	Ref<Node> origin; // the page in the middle when the drag began
};

} // namespace engine
