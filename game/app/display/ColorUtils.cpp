#include "game/app/display/ColorUtils.h"

#include "engine/core/Text.h"

#include <span>

using engine::Color;

namespace {

constexpr Color rgb(int red, int green, int blue) {
	return {float(red) / 255, float(green) / 255, float(blue) / 255, 1};
}

struct Entry {
	const char* code;
	Color color;
};

Color find(std::span<const Entry> table, const std::string& code, Color other) {
	for (const Entry& entry : table)
		if (code == entry.code) return entry.color;
	return other;
}

constexpr Color white = rgb(255, 255, 255);

constexpr Entry frames[] = {{"GREEN", rgb(143, 195, 31)}, {"BLUE", rgb(0, 160, 233)}, {"RED", rgb(235, 46, 46)},
	{"PURPLE", rgb(137, 87, 161)}, {"ORANGE", rgb(255, 159, 0)}};
constexpr Entry names[] = {{"GREEN", rgb(29, 255, 0)}, {"BLUE", rgb(0, 182, 243)}, {"RED", rgb(255, 15, 0)},
	{"PURPLE", rgb(254, 0, 255)}, {"ORANGE", rgb(255, 160, 0)}};
constexpr Entry positions[] = {
	{"FW", rgb(255, 49, 36)}, {"MF", rgb(11, 153, 52)}, {"DF", rgb(0, 103, 189)}, {"GK", rgb(94, 81, 166)}};
constexpr Entry formationPositions[] = {
	{"FW", rgb(235, 46, 46)}, {"MF", rgb(0, 153, 68)}, {"DF", rgb(0, 104, 183)}, {"GK", rgb(95, 82, 160)}};

} // namespace

const Color ColorUtils::colorRed = rgb(235, 46, 46);
const Color ColorUtils::colorGreen = rgb(11, 153, 67);
const Color ColorUtils::labelRed = rgb(255, 24, 0);
const Color ColorUtils::labelGreen = rgb(29, 253, 0);
const Color ColorUtils::GLODED_OUTLINE_TEXT_COLOR = rgb(147, 91, 0);

Color ColorUtils::loadTeamFormationColor(const std::string& quality) {
	return find(frames, quality, rgb(200, 220, 237));
}

Color ColorUtils::loadQualityColor(const std::string& quality) {
	return find(names, quality, white);
}

Color ColorUtils::loadPositionColor(const std::string& position) {
	return find(positions, position, white);
}

Color ColorUtils::loadTeamFormationPositionColor(const std::string& position) {
	return find(formationPositions, engine::toUpper(position), white);
}

std::string ColorUtils::_addColor(
	const std::string& preText, const std::string& text, const std::string& color, const std::string& subText) {
	return preText + "[" + color + "]" + text + "[-]" + subText;
}

std::string ColorUtils::addColor(const std::string& text, const std::string& color) {
	return _addColor("", text, color, "");
}

std::string ColorUtils::addColorWithPre(const std::string& preText, const std::string& text, const std::string& color) {
	return _addColor(preText, text, color, "");
}

std::string ColorUtils::addColorWithSub(const std::string& text, const std::string& color, const std::string& subText) {
	return _addColor("", text, color, subText);
}

std::string ColorUtils::addColorWithPreAndSub(
	const std::string& preText, const std::string& text, const std::string& color, const std::string& subText) {
	return _addColor(preText, text, color, subText);
}

std::string ColorUtils::addGoldenTextColor(
	const std::string& preText, const std::string& text, const std::string& subText) {
	return _addColor(preText, text, GLODED_TEXT_COLOR, subText);
}
