#include "engine/core/Stage.h"
#include "engine/core/Text.h"
#include "engine/drive/Driver.h"
#include "engine/layout/Layout.h"
#include "engine/widgets/Widget.h"

// What a layout's author asks: are all of them right, and how does this one look?

namespace engine {

namespace {

const DriveCommand layouts("layouts", [](Driver&, Words&) -> std::string {
	const auto mistakes = Layout::checkAll();
	if (!mistakes.empty()) throw DriveError(join(mistakes, "\n"));
	return "ok";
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
