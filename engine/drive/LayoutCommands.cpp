#include "engine/core/Stage.h"
#include "engine/core/Text.h"
#include "engine/drive/Driver.h"
#include "engine/drive/Finder.h"
#include "engine/layout/Layout.h"
#include "engine/widgets/Label.h"

#include <cctype>

// What a layout's author asks: are all of them right, and how does this one look?

namespace engine {

namespace {

const DriveCommand layouts("layouts", [](Driver&, Words&) -> std::string {
	const auto mistakes = Layout::checkAll();
	if (!mistakes.empty()) throw DriveError(join(mistakes, "\n"));
	return "ok";
});

// Whether one of its lines ends within a word.
bool breaksWord(const Label& label) {
	const auto lines = split(label.shownText(), "\n");
	const auto isLetter = [](char c) { return std::isalnum(static_cast<unsigned char>(c)) != 0; };
	for (std::size_t i = 1; i < lines.size(); ++i) {
		const std::string &before = lines[i - 1], &after = lines[i];
		if (before.empty() || after.empty() || !isLetter(before.back()) || !isLetter(after.front())) continue;
		if (contains(label.text(), before.substr(before.find_last_of(' ') + 1) + after.substr(0, after.find(' '))))
			return true;
	}
	return false;
}

const DriveCommand cut("cut", [](Driver&, Words&) -> std::string {
	std::vector<std::string> all;
	for (const Node* node : findText("")) {
		const Label& label = *node->get<Label>();
		const std::string shown = label.shownText();
		if ((shown.ends_with("…") && !label.text().ends_with("…")) || breaksWord(label))
			all.push_back(pathOf(*node) + " \"" + replace(shown, "\n", "\\n") + "\"");
	}
	return all.empty() ? "ok" : join(all, "\n");
});

// In front of everything, in place of the one before.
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
