#pragma once

#include "engine/input/Touch.h"

namespace engine {

// Lets the player drag a card out of its list and drop it somewhere else. While it is dragged it is in the drag layer,
// above everything; a handler of `dropped` decides where it stays, otherwise it goes back.
class DragItem : public Component {
public:
	DragItem();
	~DragItem() override;

	bool canDrag = true;
	Ref<Node> layer; // its parent while it is dragged; if null, it stays under its own
	// In a list that scrolls, dragging this way pulls the item out, and any other way scrolls. Elsewhere every drag
	// pulls it out.
	enum class Pull { Left, Right, Sideways, Up, Down, Any };
	Pull pull = Pull::Left;

	Actions picked; // the drag begins; the item is still in its old place
	Actions moved;
	Actions dropped;
	Actions settled; // back at its start, or where `goTo` has sent it

	// Begins the drag, unless it should scroll the list or another item is being dragged. Code may also pick an item up
	// by itself, without any movement.
	bool begin(Vec2 total = {});
	bool isDragged() const { return dragging; }

	// Its parent when the drag began.
	Node* home() const { return parent.get(); }
	void goHome();
	void goTo(Node& parent, const Vec3& position, float strength = 20);

	// Whether it lies there: its middle is inside a rectangle of its own size around that place.
	bool covers(const Node& target) const;
	bool covers(Vec2 placeOnScreen) const;

protected:
	void onStart() override;
	void onUpdate() override;
	void onDisable() override;

private:
	bool isInLongList() const;
	void dragStarted(const Pointer& pointer) { begin(pointer.total); }
	void dragMoved(const Pointer& pointer);
	void dragEnded();
	void arrived();

	static inline Ref<DragItem> last; // the last one dragged, perhaps still
	bool dragging = false;
	bool brokenOff = false; // it was hidden while it was dragged
	bool sent = false;      // a handler of `dropped` has decided where it goes
	Ref<Node> parent;
	Vec3 position;
};

} // namespace engine
