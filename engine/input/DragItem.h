#pragma once

#include "engine/input/Touch.h"

namespace engine {

// On a card that the player can drag out of its list and let go somewhere else. While it is dragged it stands in the
// drag layer, above everything; who listens to `dropped` decides where it stays, else it goes back.
class DragItem : public Component {
public:
	DragItem();
	~DragItem() override;

	bool canDrag = true;
	Ref<Node> layer; // where it stands while it is dragged; it stays under its parent if there is none
	// In a list that is longer than its window, a drag that leads this way pulls the item out, any other one scrolls.
	// Elsewhere all drag.
	enum class Pull { Left, Right, Sideways, Up, Down, Any };
	Pull pull = Pull::Left;

	Actions picked; // the drag begins; the item still stands in its old place
	Actions moved;
	Actions dropped;
	Actions settled; // back at its start, or where `goTo` has sent it

	// Begins the drag unless it should scroll the list, or another item is dragged. The game may call it without a drag,
	// with no movement.
	bool begin(Vec2 total = {});
	bool isDragged() const { return dragging; }

	// Where it was when the drag began.
	Node* home() const { return parent.get(); }
	void goHome();
	void goTo(Node& parent, const Vec3& position, float strength = 20);

	// Whether it lies on that place: a rectangle of its own size around the target holds its middle.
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

	static inline Ref<DragItem> last; // that was dragged, or still is
	bool dragging = false;
	bool brokenOff = false; // it was hidden while it was dragged
	bool sent = false;      // a handler of `dropped` has decided where it goes
	Ref<Node> parent;
	Vec3 position;
};

} // namespace engine
