#include "game/tutorial/scripts/Tutorial0.h"

#include "game/app/display/KapaiUtil.h"

#include <iterator>

namespace {

constexpr std::int64_t bram = 13078, lena = 11056, pip = 99, nobody = 0;

// Who says the lines from "tutorial_0_1" on.
constexpr struct {
	std::int64_t cardId;
	std::size_t side; // 0: on the left
} lines[] = {
	{bram, 0},
	{lena, 1},
	{bram, 0},
	{lena, 1},
	{bram, 0},
	{lena, 1},
	{nobody, 1},
	{pip, 1},
	{bram, 0},
	{lena, 1},
	{pip, 1},
	{bram, 0},
	{pip, 1},
	{bram, 0},
};

} // namespace

void Tutorial0::nextStep() {
	if (stepIndex > std::size(lines)) return;
	const std::size_t number = stepIndex++;
	if (number == std::size(lines)) return _endTutorial(true);
	const auto& line = lines[number];
	for (std::size_t side = 0; side < steps.size(); ++side) steps[side]->setActive(side == line.side);
	kapais[line.side]->setSprite(line.cardId == nobody ? "" : KapaiUtil::loadBigKapai(line.cardId));
	dialogs[line.side]->setText(getTutorialText("tutorial_0_" + std::to_string(number + 1)));
}
