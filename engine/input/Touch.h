#pragma once

#include "engine/core/Handler.h"
#include "engine/widgets/Widget.h"

#include <optional>
#include <vector>

namespace engine {

class ScrollView;

// One finger, or the mouse, while it is down.
struct Pointer {
	int id = 0;
	Vec2 place;            // in units from the middle of the screen
	Vec2 movement;         // since the last frame
	Vec2 total;            // since it went down
	bool dragging = false; // moved too far for a click
};

// Where a node can be touched. It has the size of its node's widget unless it is given its own. A click goes to the
// topmost active area under the pointer; one without handlers blocks what is below it. A touch that became a drag or a
// scroll is no click, and a drag keeps its area until the release.
class TouchArea : public Component {
public:
	TouchArea();
	~TouchArea() override;

	std::optional<Vec2> areaSize;
	Vec2 centre;
	bool passesOn = false;  // what is below is touched too
	bool scrolls = true;    // a drag also moves the scroll view around it
	bool everyTap = false;  // for quick taps: one that slips counts too, and the second half of a double tap
	bool seenFirst = false; // uses something up: whoever merely taps on doesn't press it

	Actions press;
	Actions release; // even if the pointer has left the area meanwhile
	Actions click;
	Handlers<const Pointer&> dragStart;
	Handlers<const Pointer&> drag;
	Handlers<const Pointer&> dragEnd;
	Handlers<Node&> drop;  // another node was dropped on this one
	Handlers<float> wheel; // notches, up is positive

	Rect area() const;                              // around the node's own place
	bool isHeld() const { return held; }            // from the press to the release, or until a scroll view takes it
	bool isPressed() const { return held && over; } // with the pointer still over it
	bool isHovered() const { return hovered; }      // the mouse is over it, not pressed

protected:
	virtual bool takesTouches() const { return true; } // if not, it still blocks what is below it
	virtual void onTouchChange() {}                    // one of the three above has changed
	virtual void onClick() {}                          // before the handlers

private:
	friend class Touch;
	bool held = false;
	bool over = false;
	bool hovered = false;
};

// The pointers on the screen, and what each of them holds.
class Touch {
public:
	static Touch& current();
	static constexpr float longestSlip = 30; // a pointer that moves further never clicks

	// Reported by a window or a test, and acted on in the frame's input step.
	void down(int id, Vec2 place);
	void move(int id, Vec2 place);
	void up(int id, Vec2 place);
	void wheel(Vec2 place, float notches);

	void step();
	// The topmost active touch area at that place, or null. Ignores `except` and everything below it.
	TouchArea* at(Vec2 place, const Node* except = nullptr) const;
	// Cancels the presses on this node and everything below it: no click, no further drag.
	void letGo(const Node& node);
	// The drag of this area no longer scrolls anything.
	void stopScrolling(const TouchArea& area);
	const Pointer* pointer(const TouchArea& area) const; // the one that holds it, or null

	// Presses that come too early do nothing: the player can't have seen yet what lies under the finger. Many double-tap
	// by habit, some go on tapping, and a slow machine shows a new screen late. So whoever changes what lies there calls
	// one of these. Each of the first three does what the one before it does, and more.

	// For a moment, presses near the last one are too early, except on areas that take every tap.
	void expectDoubleTap();
	// So are taps that go on in the same spot without a pause, on areas that have to be seen first.
	void expectFirstLook();
	// So are presses made before this call: they were for what lay there then.
	void expectScreen();
	// What comes while the player is busy pressing something else: for a second, every press is too early on areas that
	// have to be seen first.
	void expectHurry();

	bool isTooEarly(Vec2 place) const;          // a press there, now
	int screens() const { return screenCount; } // that have appeared so far
	void forgetPresses();                       // that are reported and not yet acted on

	// Whether a pointer went down in this frame anywhere but on this node and those below it.
	bool pressedOutside(const Node& node) const;
	bool enabled = true; // if not, nothing on the screen can be touched

private:
	struct Event {
		enum class Kind { Down, Move, Up, Wheel } kind;
		int id;
		Vec2 place;
		float notches = 0;
	};
	// A pointer that is down. It holds what it went down on until it is let go.
	struct Press {
		Pointer pointer;
		Vec2 start;
		std::vector<Ref<TouchArea>> areas;
		std::vector<Ref<ScrollView>> views; // those that the drag may move, the nearest first
		Ref<ScrollView> scrolling;          // the one that it moves
		int screens = 0;                    // that had appeared when it went down
	};

	std::vector<TouchArea*> allAt(Vec2 place, const Node* except) const; // topmost first, as far as touches pass on
	void press(int id, Vec2 place);
	static bool isSlip(const Press& press);
	void follow(Press& press);
	void beginDrag(Press& press);
	void end(int id, Vec2 place);
	void hover(Vec2 place);
	void turnWheel(Vec2 place, float notches);
	void click(const Press& press);
	void endDrag(const Press& press);
	void release(const Press& press);
	static void setHeld(TouchArea& area, bool held);

	std::vector<Event> events;
	std::vector<Press> presses;
	std::vector<Ref<TouchArea>> wentDown; // in this frame: the topmost area under each pointer
	Ref<TouchArea> hovered;
	Vec2 lastPress{1e6f, 1e6f}; // the last that something took, and not just a veil; nowhere yet
	double lastPressTime = 0;   // of any; in game time, as the next three
	double doubleTapEnd = 0;
	double firstLookEnd = 0;
	double hurryEnd = 0;
	int screenCount = 0;
};

} // namespace engine
