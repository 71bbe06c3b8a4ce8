#include "engine/graphics/Extents.h"

#include "engine/widgets/Widget.h"

#include <algorithm>

namespace engine {

const Extents& Extents::below(const Node& parent) {
	if (!parent.extents) parent.extents = std::make_shared<Extents>();
	if (!parent.extentsBelowKnown) parent.extents->update(parent);
	parent.extentsBelowKnown = true;
	return *parent.extents;
}

void Extents::Room::add(const Room& other) {
	left = std::min(left, other.left);
	bottom = std::min(bottom, other.bottom);
	right = std::max(right, other.right);
	top = std::max(top, other.top);
}

void Extents::update(const Node& parent) {
	const bool sameChildren = childChanges == parent.childChanges() && children.size() == parent.childCount();
	childChanges = parent.childChanges();
	children.resize(parent.childCount());
	groups.assign((children.size() + groupSize - 1) / groupSize, {});
	for (std::size_t i = 0; i < children.size(); ++i) {
		const Node& child = *parent.child(i);
		if (!sameChildren || !child.extentKnown) children[i] = roomOf(child);
		groups[i / groupSize].add(children[i]);
	}
}

Extents::Room Extents::roomOf(const Node& child) {
	child.extentKnown = true;
	Room room;
	if (!child.isActive()) return room;
	constexpr Room everywhere{-1e9f, -1e9f, 1e9f, 1e9f};
	const Transform place = Transform::of(child.position(), child.rotation(), child.scale());
	const auto add = [&](const Room& own) {
		if (own.left > own.right) return;
		for (const Vec3& corner : {Vec3(own.left, own.bottom), Vec3(own.right, own.bottom), Vec3(own.left, own.top),
				 Vec3(own.right, own.top)}) {
			const Vec3 there = place * corner;
			room.add({there.x, there.y, there.x, there.y});
		}
	};
	const auto addRect = [&](const Rect& own) { add({own.left, own.bottom, own.right(), own.top()}); };
	for (const Widget* widget : child.getAll<Widget>()) {
		if (!widget->staysInside()) return everywhere;
		addRect(widget->bounds());
		// Nothing below a clip area can be seen outside it.
		if (const auto* panel = dynamic_cast<const Panel*>(widget); panel && panel->clips) {
			addRect(panel->clipArea());
			return room;
		}
	}
	for (std::size_t i = 0; i < child.childCount(); ++i) add(roomOf(*child.child(i)));
	return room;
}

} // namespace engine
