#include "engine/widgets/Arrange.h"

#include "engine/core/Guarded.h"
#include "engine/core/Stage.h"

#include <algorithm>

namespace engine {

namespace {

// The room that a child takes around its own place, in its parent's units.
Rect spaceOf(const Node& child) {
	const Widget* widget = child.get<Widget>();
	Rect own = widget ? widget->bounds() : Rect{};
	if (own.width <= 0 && own.height <= 0) own = contentBounds(child);
	const Vec3& scale = child.scale();
	return {own.left * scale.x, own.bottom * scale.y, own.width * scale.x, own.height * scale.y};
}

void moveTo(Node& child, Vec2 place) {
	child.setPosition({place.x, place.y, child.position().z});
}

std::size_t depthOf(const Node& node) {
	return node.parent() ? 1 + depthOf(*node.parent()) : 0;
}

} // namespace

// The arrangements on show. Each frame the inner ones are laid out first, since those around them depend on their size.
struct Arrangements {
	static inline bool anyPending = false;
	static inline std::uint32_t seenAnywhere = 0;

	static std::vector<Arrangement*>& shown() {
		static std::vector<Arrangement*> arrangements;
		return arrangements;
	}
	// Laying out one may change its size, which concerns the one around it.
	static void layOut() {
		for (int round = 0; round < 8; ++round)
			if (!layOutDue()) return;
	}
	static bool layOutDue() {
		if (!anyPending && seenAnywhere == Node::childChangesAnywhere()) return false;
		anyPending = false;
		seenAnywhere = Node::childChangesAnywhere();
		std::vector<std::pair<std::size_t, Ref<Arrangement>>> due;
		for (Arrangement* arrangement : shown()) {
			const std::uint32_t changes = arrangement->node().childChanges();
			if (!arrangement->pending && arrangement->seen == changes) continue;
			arrangement->seen = changes;
			arrangement->pending = false;
			due.emplace_back(depthOf(arrangement->node()), arrangement);
		}
		std::ranges::stable_sort(due, std::greater(), [](const auto& entry) { return entry.first; });
		for (const auto& [depth, arrangement] : due) {
			if (!arrangement) continue;
			guarded("a layout", [&] { arrangement->arrange(); });
			if (arrangement) arrangement->node().sizeChanged();
		}
		return !due.empty();
	}
};

namespace {
const Stage::Part arrangements([](Stage& stage) {
	Arrangements::shown().clear();
	stage.on(Stage::Step::Layout, &Arrangements::layOut);
});
} // namespace

void Arrangement::arrangeLater() {
	pending = Arrangements::anyPending = true;
}

void Arrangement::onEnable() {
	Arrangements::shown().push_back(this);
	Arrangements::anyPending = true;
}

void Arrangement::onDisable() {
	std::erase(Arrangements::shown(), this);
}

std::vector<Node*> Arrangement::placed() const {
	std::vector<Node*> children = node().children();
	if (!hiddenToo) std::erase_if(children, [](const Node* child) { return !child->isActive(); });
	return children;
}

void Grid::arrange() {
	const std::vector<Node*> cells = placed();
	const int count = int(cells.size());
	const int along = perLine > 0 ? std::min(perLine, count) : count;
	const int lines = along > 0 ? (count + along - 1) / along : 0;
	const float width = cellWidth * float(vertical ? lines : along);
	const float height = cellHeight * float(vertical ? along : lines);
	for (int i = 0; i < count; ++i) {
		const int column = vertical ? i / along : i % along;
		const int row = vertical ? i % along : i / along;
		const Vec2 middle{(float(column) + 0.5f) * cellWidth - pivot.x * width,
			(1 - pivot.y) * height - (float(row) + 0.5f) * cellHeight};
		const Widget* widget = cells[std::size_t(i)]->get<Widget>();
		moveTo(*cells[std::size_t(i)], middle - (widget ? widget->bounds().centre() : Vec2{}));
	}
	arranged(node());
}

void Table::arrange() {
	const std::vector<Node*> cells = placed();
	std::vector<Rect> spaces;
	for (const Node* cell : cells) spaces.push_back(spaceOf(*cell));

	// Lines run across the table's direction: a vertical one has rows of `columns` children.
	const std::size_t perLine = vertical ? std::size_t(std::max(columns, 1)) : cells.size();
	std::vector<float> widths(std::min(perLine, cells.size())), heights;
	for (std::size_t i = 0; i < cells.size(); ++i) {
		if (i % perLine == 0) heights.push_back(0);
		widths[i % perLine] = std::max(widths[i % perLine], spaces[i].width);
		heights.back() = std::max(heights.back(), spaces[i].height);
	}
	const auto total = [](const std::vector<float>& lengths, float gap) {
		float sum = lengths.empty() ? 0 : gap * float(lengths.size() - 1);
		for (const float length : lengths) sum += length;
		return sum;
	};
	const float left = -pivot.x * total(widths, gap.x);
	float top = (1 - pivot.y) * total(heights, gap.y);
	float x = left;
	for (std::size_t i = 0; i < cells.size(); ++i) {
		const std::size_t column = i % perLine;
		if (column == 0 && i > 0) {
			top -= heights[i / perLine - 1] + gap.y;
			x = left;
		}
		const Rect& space = spaces[i];
		const float height = heights[i / perLine];
		moveTo(*cells[i],
			{x + pivot.x * (widths[column] - space.width) - space.left,
				top - height + pivot.y * (height - space.height) - space.bottom});
		x += widths[column] + gap.x;
	}
	arranged(node());
}

} // namespace engine
