#include "engine/widgets/Widget.h"

#include <algorithm>

namespace engine {

namespace {

// Grows until it holds all the points added.
struct Hull {
	Vec2 low{1e9f, 1e9f};
	Vec2 high{-1e9f, -1e9f};

	void add(Vec2 place) {
		low = {std::min(low.x, place.x), std::min(low.y, place.y)};
		high = {std::max(high.x, place.x), std::max(high.y, place.y)};
	}
	void add(const Transform& transform, const Rect& area) {
		add(transform * Vec3(area.left, area.bottom));
		add(transform * Vec3(area.right(), area.bottom));
		add(transform * Vec3(area.left, area.top()));
		add(transform * Vec3(area.right(), area.top()));
	}
	Rect rect() const {
		if (high.x < low.x) return {};
		return {low.x, low.y, high.x - low.x, high.y - low.y};
	}
};

void addBelow(const Node& parent, const Transform& toParent, Hull& hull) {
	for (std::size_t i = 0; i < parent.childCount(); ++i) {
		const Node& child = *parent.child(i);
		if (!child.isActive()) continue;
		const Transform place = toParent * Transform::of(child.position(), child.rotation(), child.scale());
		const Widget* widget = child.get<Widget>();
		if (widget && widget->size() != Vec2{}) hull.add(place, widget->bounds());
		// What a clip area hides takes no room.
		if (const auto* panel = dynamic_cast<const Panel*>(widget); !panel || !panel->clips)
			addBelow(child, place, hull);
	}
}

} // namespace

void Widget::draw(Canvas&, Color) {}

void Widget::setArea(Vec2 size) {
	if (area == size) return;
	area = size;
	node().sizeChanged();
}

Rect contentBounds(const Node& node) {
	Hull hull;
	addBelow(node, {}, hull);
	return hull.rect();
}

Rect boundsOf(const Transform& transform, const Rect& area) {
	Hull hull;
	hull.add(transform, area);
	return hull.rect();
}

Rect onScreen(const Node& node, const Rect& area) {
	return boundsOf(node.world(), area);
}

} // namespace engine
