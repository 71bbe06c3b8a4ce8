#include "engine/core/Text.h"
#include "engine/drive/Driver.h"
#include "engine/drive/Finder.h"
#include "engine/graphics/Areas.h"
#include "engine/graphics/Screen.h"
#include "engine/layout/Layout.h"
#include "engine/widgets/Label.h"

#include <cctype>

// For authors of layouts: are they all valid, and how does one look?

namespace engine {

namespace {

const DriveCommand layouts("layouts", [](Driver&, Words&) -> std::string {
	const auto mistakes = Layout::checkAll();
	if (!mistakes.empty()) throw DriveError(join(mistakes, "\n"));
	return "ok";
});

constexpr float touching = 9; // how far letters may reach into the empty edge of another line

// Whether one of its lines breaks within a word.
bool breaksWord(const Label& label) {
	const auto isLetter = [](char c) { return std::isalnum(static_cast<unsigned char>(c)) != 0; };
	const std::string shown = label.shownText();
	for (std::size_t end = shown.find('\n'); end != std::string::npos; end = shown.find('\n', end + 1)) {
		std::size_t from = end, to = end + 1;
		while (from > 0 && isLetter(shown[from - 1])) --from;
		while (to < shown.size() && isLetter(shown[to])) ++to;
		if (from == end || to == end + 1) continue;
		const std::string whole = shown.substr(from, end - from) + shown.substr(end + 1, to - end - 1);
		const std::size_t found = label.text().find(whole);
		if (found != std::string::npos && (found == 0 || !isLetter(label.text()[found - 1]))) return true;
	}
	return false;
}

// Where its letters are visible on the screen; empty if they are scrolled away or have faded.
Rect lettersOf(const Label& label) {
	const Vec2 size = label.textSize();
	const Rect own = label.bounds();
	const float left = own.left + (own.width - size.x) * float(label.align()) / 2;
	Rect seen = common(
		onScreen(label.node(), {left, own.centre().y - size.y / 2, size.x, size.y}), Screen::current().visible());
	float alpha = 1;
	for (const Node* above = &label.node(); above; above = above->parent()) {
		for (const Widget* widget : above->getAll<Widget>()) alpha *= widget->alpha();
		for (const Panel* panel : above->getAll<Panel>())
			if (panel->clips) seen = common(seen, onScreen(*above, panel->clipArea()));
	}
	return alpha < 0.5f ? Rect{} : seen;
}

const DriveCommand cut("cut", [](Driver&, Words&) -> std::string {
	std::vector<std::string> all;
	std::vector<std::pair<const Label*, Rect>> seen;
	for (const Node* node : findText("")) {
		const Label& label = *node->get<Label>();
		const std::string shown = label.shownText();
		const std::string told = pathOf(*node) + " \"" + replace(shown, "\n", "\\n") + "\"";
		if ((shown.ends_with("…") && !label.text().ends_with("…")) || breaksWord(label)) all.push_back(told);
		const Rect letters = lettersOf(label);
		for (const auto& [other, place] : seen) {
			const Rect both = common(letters, place);
			if (both.width > touching && both.height > touching &&
				other->node().getAbove<Layer>() == node->getAbove<Layer>())
				all.push_back(told + " lies on " + pathOf(other->node()) + " \"" + other->shownText() + "\"");
		}
		seen.emplace_back(&label, letters);
	}
	return all.empty() ? "ok" : join(all, "\n");
});

// Shows a layout in front of everything, in place of the last one.
const DriveCommand layout("layout", [](Driver& driver, Words& words) -> std::string {
	static Ref<Node> shown;
	if (shown) shown->destroy();
	shown = &Node::create("layout");
	shown->add<Layer>();
	try {
		Layout::create(words.next("the name of a layout"), shown.get());
	} catch (const LayoutError& error) {
		throw DriveError(error.what());
	}
	driver.step();
	return "ok";
});

} // namespace

} // namespace engine
