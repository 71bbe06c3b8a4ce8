#pragma once

#include "game/app/Toolkit.h"
#include "game/app/roles/FightCapacityChange.h"

#include <cstddef>
#include <string>
#include <vector>

// The team's strength in large digits: those that change roll over to the new number. Then it removes itself.
class FightCapacityChangeAnimationView : public Component, public FightCapacityChange {
public:
	void initAnimationView(std::int32_t preCapacity, std::int32_t finalCapacity) override;

private:
	BIND(FightCapacityChangeAnimationView, fightCapacityGrid, upDownSprite, difference)
	HANDLERS(FightCapacityChangeAnimationView, showChangeAnimation)

	void addDigit(char digit);
	void showChangeAnimation() { start("roll", roll()); }
	Routine roll();
	static std::size_t getChangePosition(const std::string& before, const std::string& after);

	std::string preDigits; // at least as long as the new number
	std::string finalDigits;
	std::vector<Ref<Label>> labelList;
	Ref<Grid> fightCapacityGrid;
	Ref<Sprite> upDownSprite;
	Ref<Label> difference; // "+2"
};
