#include "engine/drive/Finder.h"

#include "engine/core/Numbers.h"
#include "engine/core/Stage.h"
#include "engine/core/Text.h"
#include "engine/drive/Driver.h"
#include "engine/graphics/Screen.h"
#include "engine/input/Touch.h"
#include "engine/widgets/Button.h"
#include "engine/widgets/Label.h"

#include <algorithm>
#include <charconv>

namespace engine {

namespace {

// One name in a path, and which of several is meant: 0 for any.
struct Part {
	std::string name;
	std::size_t number = 0;
};

std::vector<Part> parsePath(const std::string& path) {
	std::vector<Part> parts;
	for (const std::string& text : split(path, "/")) {
		Part part{text};
		if (const std::size_t open = text.rfind('['); open != std::string::npos && text.ends_with(']')) {
			const char* end = text.data() + text.size() - 1;
			if (std::from_chars(text.data() + open + 1, end, part.number).ptr == end && part.number > 0)
				part.name = text.substr(0, open);
			else
				part.number = 0;
		}
		parts.push_back(std::move(part));
	}
	return parts;
}

template <class Test>
void collect(Node& node, const Test& test, std::vector<Node*>& found) {
	if (!node.isShown()) return;
	if (test(node)) found.push_back(&node);
	for (Node* child : node.children()) collect(*child, test, found);
}

template <class Test>
std::vector<Node*> shownBelow(Node& node, const Test& test) {
	std::vector<Node*> found;
	for (Node* child : node.children()) collect(*child, test, found);
	return found;
}

// Direct children win over deeper nodes, so that a full path is exact.
void findBelow(Node& scope, const std::vector<Part>& parts, std::size_t at, std::vector<Node*>& found) {
	const Part& part = parts[at];
	std::vector<Node*> matches;
	for (Node* child : scope.children())
		if (child->isShown() && child->name() == part.name) matches.push_back(child);
	if (matches.empty()) matches = shownBelow(scope, [&](Node& node) { return node.name() == part.name; });
	if (part.number > 0) {
		if (part.number > matches.size()) return;
		matches = {matches[part.number - 1]};
	}
	for (Node* match : matches) {
		if (at + 1 == parts.size())
			found.push_back(match);
		else
			findBelow(*match, parts, at + 1, found);
	}
}

// How many letters must change to turn one into the other.
std::size_t difference(const std::string& a, const std::string& b) {
	std::vector<std::size_t> row(b.size() + 1);
	for (std::size_t j = 0; j <= b.size(); ++j) row[j] = j;
	for (std::size_t i = 1; i <= a.size(); ++i) {
		std::size_t corner = row[0]++;
		for (std::size_t j = 1; j <= b.size(); ++j) {
			const std::size_t changed = corner + (a[i - 1] != b[j - 1]);
			corner = row[j];
			row[j] = std::min({row[j] + 1, row[j - 1] + 1, changed});
		}
	}
	return row[b.size()];
}

std::string namesLike(const std::string& path) {
	const std::string wanted = toLower(parsePath(path).back().name);
	std::vector<std::pair<std::size_t, std::string>> names;
	for (Node* node : shownBelow(Stage::current().root(), [](Node& each) { return !each.name().empty(); })) {
		const std::string name = toLower(node->name());
		const bool part = contains(name, wanted) || contains(wanted, name);
		names.emplace_back(part ? 1 : difference(wanted, name), node->name());
	}
	std::ranges::sort(names);
	names.erase(std::unique(names.begin(), names.end()), names.end());
	std::string list;
	for (std::size_t i = 0; i < names.size() && i < 8; ++i) list += (i ? ", " : "") + names[i].second;
	return list;
}

// What hides the node of that name; null if there is no such node.
Node* findHidden(const std::string& path) {
	const std::string name = parsePath(path).back().name;
	Node* node = Stage::current().root().findBelow(name);
	while (node && node->isActive()) node = node->parent();
	return node;
}

TouchArea* areaOf(Node& node) {
	if (TouchArea* own = node.get<TouchArea>()) return own;
	for (TouchArea* below : node.getAllBelow<TouchArea>())
		if (below->isRunning()) return below;
	return nullptr;
}

void checkVisible(const Node& node, Vec2 place) {
	if (!Screen::current().visible().contains(place))
		throw DriveError(node.name() + " lies outside the screen, at " + toText(std::int64_t(place.x)) + " " +
			toText(std::int64_t(place.y)));
	for (const Node* above = node.parent(); above; above = above->parent())
		for (Panel* panel : above->getAll<Panel>())
			if (panel->clips && !panel->clipArea().contains(above->toLocal(place)))
				throw DriveError(node.name() + " is scrolled out of " + pathOf(*above) + ": drag that first");
}

} // namespace

std::vector<Node*> findShown(const std::string& name) {
	const auto parts = parsePath(name);
	std::vector<Node*> scopes = shownBelow(Stage::current().root(), [](Node& node) { return node.get<Layer>(); });
	std::ranges::reverse(scopes);
	scopes.push_back(&Stage::current().root());
	std::vector<Node*> found;
	for (Node* scope : scopes) {
		const std::size_t before = found.size();
		// The layer itself may be meant.
		if (parts.size() == 1 && scope->name() == parts[0].name && parts[0].number <= 1) found.push_back(scope);
		findBelow(*scope, parts, 0, found);
		if (found.size() > before) break;
	}
	return found;
}

Node& findOne(const std::string& name) {
	const auto found = findShown(name);
	if (!found.empty()) return *found.front();
	if (Node* hidden = findHidden(name))
		throw DriveError(name + " is hidden" + (hidden->name() == name ? "" : " with " + pathOf(*hidden)));
	throw DriveError("there is no " + name + "; on show are " + namesLike(name));
}

std::vector<Node*> findText(const std::string& text) {
	return shownBelow(Stage::current().root(), [&](Node& node) {
		const Label* label = node.get<Label>();
		return label && contains(label->text(), text);
	});
}

std::string pathOf(const Node& node) {
	const Node* parent = node.parent();
	if (!parent) return node.name();
	std::size_t number = 0;
	std::size_t count = 0;
	for (const Node* sibling : parent->children()) {
		if (!sibling->isShown() || sibling->name() != node.name()) continue;
		++count;
		if (sibling == &node) number = count;
	}
	const std::string own = count > 1 ? node.name() + "[" + std::to_string(number) + "]" : node.name();
	return parent->parent() ? pathOf(*parent) + "/" + own : own;
}

Vec2 findTouchPlace(const std::string& name) {
	Node& node = findOne(name);
	TouchArea* const area = areaOf(node);
	Node& touched = area ? area->node() : node;
	Vec2 centre;
	if (area)
		centre = area->area().centre();
	else if (const Widget* widget = node.get<Widget>())
		centre = widget->bounds().centre();
	const Vec2 place = touched.toWorld(centre);

	if (const Button* button = touched.get<Button>(); button && !button->isUsable())
		throw DriveError(name + " is disabled");
	checkVisible(touched, place);
	if (!Touch::current().enabled) throw DriveError("the game takes no touches now");
	const TouchArea* top = Touch::current().at(place);
	if (!top) throw DriveError(name + " takes no touches");
	// A node without a touch area belongs to the one it lies on, as a text does on a button.
	if (!top->node().isBelow(touched) && (area || !touched.isBelow(top->node())))
		throw DriveError(name + " is covered by " + pathOf(top->node()));
	if (Touch::current().isTooEarly(place)) throw DriveError(name + " takes no press yet");
	return place;
}

} // namespace engine
