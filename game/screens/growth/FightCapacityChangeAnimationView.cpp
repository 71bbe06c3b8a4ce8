#include "game/screens/growth/FightCapacityChangeAnimationView.h"

#include "engine/core/Log.h"
#include "game/app/display/TextColors.h"

#include <algorithm>

void FightCapacityChangeAnimationView::initAnimationView(std::int32_t preCapacity, std::int32_t finalCapacity) {
	preDigits = std::to_string(preCapacity);
	finalDigits = std::to_string(finalCapacity);
	engine::logInfo("++++++++++total fight capacity changed from " + preDigits + " to " + finalDigits);
	if (preDigits.size() < finalDigits.size()) preDigits.insert(0, finalDigits.size() - preDigits.size(), '0');

	const bool falls = finalCapacity < preCapacity;
	upDownSprite->setSprite(falls ? "down" : "up");
	for (const char digit : preDigits) addDigit(digit);
	fightCapacityGrid->arrange();
	const float end = fightCapacityGrid->node().position().x + fightCapacityGrid->cellWidth * float(labelList.size());
	const float height = upDownSprite->node().position().y;
	upDownSprite->node().setPosition({end + 22, height});
	difference->node().setPosition({end + 42, height});
	difference->setText((falls ? "" : "+") + std::to_string(finalCapacity - preCapacity));
	difference->color = falls ? TextColors::loss : TextColors::gain;
}

void FightCapacityChangeAnimationView::addDigit(char digit) {
	Label& label = Node::create("digit", &fightCapacityGrid->node()).add<Label>();
	label.setFontSize(38);
	label.color = TextColors::counts;
	label.setText(std::string(1, digit));
	labelList.push_back(&label);
}

// The first digit that differs; if the number gets shorter, all of them roll.
std::size_t FightCapacityChangeAnimationView::getChangePosition(const std::string& before, const std::string& after) {
	if (before.size() != after.size()) return 0;
	const auto differs = std::ranges::mismatch(before, after).in1;
	return differs == before.end() ? 0 : std::size_t(differs - before.begin());
}

Routine FightCapacityChangeAnimationView::roll() {
	co_await seconds(0.1);
	const std::size_t first = getChangePosition(preDigits, finalDigits);
	for (int step = 1; step <= 10; ++step) {
		for (std::size_t i = first; i < labelList.size(); ++i)
			labelList[i]->setText(std::to_string((preDigits[i] - '0' + step) % 10));
		co_await seconds(0.05);
	}
	for (; labelList.size() > finalDigits.size(); labelList.pop_back()) labelList.back()->destroy();
	fightCapacityGrid->arrange();
	for (std::size_t i = 0; i < labelList.size(); ++i) labelList[i]->setText(finalDigits.substr(i, 1));
	co_await seconds(0.2);
	destroy();
}
