#include "engine/layout/Placement.h"

#include "engine/core/Guarded.h"
#include "engine/core/Stage.h"
#include "engine/graphics/Screen.h"
#include "engine/widgets/Widget.h"

namespace engine {

namespace {

Vec2 visibleSize() {
	return {Screen::exists() ? Screen::current().width() : Screen::height * 16 / 9, Screen::height};
}

// The window may change its shape while the game runs.
const Stage::Part followScreen([](Stage& stage) {
	stage.on(Stage::Step::Layout, [&stage, last = visibleSize()]() mutable {
		if (last == visibleSize()) return;
		last = visibleSize();
		Placement::placeBelow(stage.root());
		for (FollowsScreen* follower : stage.root().getAllBelow<FollowsScreen>())
			guarded("following the screen", [&] { follower->followScreen(); });
	});
});

} // namespace

void Placement::placeBelow(const Node& node) {
	for (Placement* placement : node.getAllBelow<Placement>()) placement->place();
}

Rect Placement::around(bool screen) const {
	Vec2 shift; // from there to the parent, as if nothing were scrolled
	for (const Node* above = node().parent(); above; above = above->parent()) {
		const Widget* widget = screen ? nullptr : above->get<Widget>();
		if (widget && widget->width() > 0 && widget->height() > 0) {
			const Rect bounds = widget->bounds();
			return {bounds.left - shift.x, bounds.bottom - shift.y, bounds.width, bounds.height};
		}
		shift += above->position();
		if (const Panel* panel = above->get<Panel>()) shift += panel->clipOffset;
	}
	return Rect::around(-shift, visibleSize());
}

// Keeps what is scrolled as it is: scrolling moves the node, and its clip area back by as much.
void Placement::moveTo(const Vec3& position) {
	const Panel* panel = get<Panel>();
	node().setPosition(panel ? position - panel->clipOffset : position);
}

void Placement::place() {
	if (!offset) offset = node().position();
	if (inset) {
		const Rect space = around(anchor && anchor->ofScreen);
		if (Widget* widget = get<Widget>()) widget->setSize({space.width - 2 * inset->x, space.height - 2 * inset->y});
		if (!anchor) moveTo(Vec3(space.centre()) + *offset);
	}
	if (anchor) {
		const Rect space = around(anchor->ofScreen);
		const Vec2 edge{space.left + anchor->edge.x * space.width, space.bottom + anchor->edge.y * space.height};
		moveTo(Vec3(edge) + *offset);
	}
}

} // namespace engine
