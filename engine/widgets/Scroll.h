#pragma once

#include "engine/input/Touch.h"
#include "engine/widgets/Progress.h"
#include "engine/widgets/Widget.h"

namespace engine {

// Moves the content of its panel by dragging and with the wheel. The content is what stands below the node; dragging
// moves the node and shifts its clip area back, so the window stays where it is.
class ScrollView : public Panel {
public:
	enum class Axis { Horizontal, Vertical, Both };
	Axis axis = Axis::Vertical;
	bool springsBack = true; // past its ends it comes back; otherwise it stops there
	Ref<Slider> horizontalBar;
	Ref<Slider> verticalBar;

	// dx and dy of the whole touch are handed over.
	Handlers<Vec2> dragStart;
	Handlers<Vec2> dragEnd;
	Handlers<> moved;

	void resetPosition(); // to the start of the content
	void restrict(bool atOnce);
	void moveBy(Vec2 distance); // node and clip area together
	void springTo(const Vec3& position, float strength, Action end = {});
	void stopSpring();
	bool isDragged() const;
	// Without it the view stays where it is, and the press that it holds is let go.
	void setDragging(bool allowed);

protected:
	void onCreate() override;
	void onLateUpdate() override;

private:
	friend class ScrollDrag;
	void pressed();
	void dragged(const Pointer& pointer);
	void released(const Pointer& pointer);
	bool dragging = true;
	bool held = false;
	Vec2 speed;
};

// On a cell: hands drags and the wheel to the scroll view above. Touch areas below a scroll view do this by themselves;
// it is needed only where another view than the nearest shall move.
class ScrollDrag : public Component {
public:
	Ref<ScrollView> target; // the nearest one above, if none is given
protected:
	void onStart() override;
};

// A row of pages: when a drag ends, the view settles on the nearest child, or on the next one in a flick's direction.
class PageSettler : public Component {
public:
	float strength = 8;
	float flick = 0; // a drag longer than this goes on to the next child
	Node* centred() const { return page.get(); }
	void settleOn(Node& child);
	void settle();
	Actions settled;  // reached
	Actions changing; // a new child is on its way to the middle

protected:
	void onStart() override;

private:
	Ref<Node> page;
};

} // namespace engine
