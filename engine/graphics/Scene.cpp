#include "engine/graphics/Scene.h"

#include "engine/core/Guarded.h"
#include "engine/core/Stage.h"
#include "engine/graphics/Areas.h"
#include "engine/graphics/Canvas.h"
#include "engine/graphics/Extents.h"
#include "engine/widgets/Widget.h"

#include <algorithm>
#include <cmath>
#include <optional>

namespace engine {

namespace {

class Walk {
public:
	Walk(const std::function<void(const Shown&)>& visit) : visit(visit) {}

	void below(const Node& parent, const Shown& above) {
		const auto visitChild = [&](std::size_t i) {
			if (Node& child = *parent.child(i); child.isShown()) enter(child, above);
		};
		if (parent.childCount() >= Extents::worthwhile)
			Extents::below(parent).each(visibleBelow(parent, above.clip), visitChild);
		else
			for (std::size_t i = 0; i < parent.childCount(); ++i) visitChild(i);
	}

private:
	// The clip area in the units of the children, with room for outlines and for touch areas larger than their widget.
	static Rect visibleBelow(const Node& parent, const Rect& clip) {
		constexpr float margin = 64;
		const Rect wide{clip.left - margin, clip.bottom - margin, clip.width + 2 * margin, clip.height + 2 * margin};
		return boundsOf(parent.world().inverse(), wide);
	}

	void enter(Node& node, const Shown& above) {
		Shown here{node, node.get<Widget>(), above.rank, above.clip, above.alpha};
		if (node.get<Layer>()) here.rank = {++layers};
		here.rank.index = ++count;
		here.rank.nearness = -int(std::lround(std::clamp(node.world().origin.z, -1e5f, 1e5f) * 1000));
		float alpha = here.alpha;
		Rect clip = here.clip;
		if (const Widget* widget = here.widget) {
			if (widget->order) here.rank.order = *widget->order;
			const auto* panel = dynamic_cast<const Panel*>(widget);
			if (panel) here.rank.panelDepth = panel->depth;
			here.rank.depth = panel ? 0 : widget->depth;
			alpha *= widget->alpha();
			if (panel && panel->clips) clip = common(here.clip, onScreen(node, panel->clipArea()));
		}
		visit(here);
		if (!isEmpty(clip)) below(node, {node, nullptr, here.rank, clip, alpha});
	}

	const std::function<void(const Shown&)>& visit;
	int layers = 0;
	int count = 0;
};

struct Picture {
	Rank rank;
	Widget* widget;
	Rect clip;
	Color color;
};

} // namespace

void eachShown(Rect view, const std::function<void(const Shown&)>& visit) {
	Node& root = Stage::current().root();
	Walk(visit).below(root, {root, nullptr, {}, view, 1});
}

void drawScene(Canvas& canvas, Rect view) {
	std::vector<Picture> pictures;
	eachShown(view, [&](const Shown& shown) {
		if (!shown.widget || isEmpty(shown.clip)) return;
		for (Widget* widget : shown.node.getAll<Widget>()) {
			Color color = widget->color;
			color.a *= shown.alpha;
			// Outlines reach a little beyond the widget.
			Rect place = onScreen(shown.node, widget->bounds());
			place = {place.left - 8, place.bottom - 8, place.width + 16, place.height + 16};
			const bool outside = widget->staysInside() && isEmpty(common(shown.clip, place));
			if (color.a <= 0 || outside || !widget->isRunning()) continue;
			pictures.push_back({shown.rank, widget, shown.clip, color});
		}
	});
	std::ranges::stable_sort(pictures, {}, &Picture::rank);

	std::optional<Rect> clip;
	for (const Picture& picture : pictures) {
		if (clip != picture.clip) {
			if (clip) canvas.popClip();
			canvas.pushClip(picture.clip);
			clip = picture.clip;
		}
		guarded("drawing", [&] { picture.widget->draw(canvas, picture.color); });
	}
	if (clip) canvas.popClip();
}

} // namespace engine
