#include "game/app/overlays/ConfirmViewWIthSpriteView.h"

#include "engine/core/Text.h"

namespace {

// A line that is too long for the panel is broken at the blank nearest to its middle.
std::vector<std::string> linesOf(const std::string& message) {
	constexpr std::size_t longest = 44; // letters
	const auto lines = engine::split(message, "\n");
	if (lines.size() > 1 || engine::length(message) <= longest) return lines;
	const std::size_t middle = message.size() / 2;
	const std::size_t before = message.rfind(' ', middle), after = message.find(' ', middle);
	const bool isAfterNearer = before == std::string::npos || after - middle < middle - before;
	const std::size_t place = isAfterNearer ? after : before;
	if (place == std::string::npos) return lines;
	return {message.substr(0, place), message.substr(place + 1)};
}

} // namespace

void ConfirmViewWIthSpriteView::initMessage(const std::string& message) {
	const auto lines = linesOf(message);
	const bool two = lines.size() > 1;
	lineOne->setActive(true);
	lineTwo->setActive(two);
	const Vec3 place = lineOne->node().position();
	lineOne->node().setPosition({place.x, float(two ? two_line_height : one_line_height), place.z});
	// Both are marked as unfinished before either can finish.
	lineTwo->isFinish = false;
	lineOne->initView(lines[0], {this, &ConfirmViewWIthSpriteView::toCenterView});
	if (two) lineTwo->initView(lines[1], {this, &ConfirmViewWIthSpriteView::toCenterView});
}

void ConfirmViewWIthSpriteView::toCenterView() {
	if (!lineOne->isFinish || (lineTwo->isActive() && !lineTwo->isFinish)) return;
	const Vec3 place = node().position();
	node().setPosition({place.x, 0, place.z});
}
