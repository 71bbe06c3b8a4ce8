#pragma once

#include "game/data/rules/Abilities.h"
#include "game/data/rules/Awakening.h"

#include <cstdint>
#include <optional>

// How many points a footballer can gain from training in all, and how many of them are left.
inline std::int32_t trainingPotential(const UserFootballer& footballer, const FootballerCard& card) {
	return card.trainPoint + footballer.additionalTrainPoint;
}
inline std::int32_t potentialLeft(const UserFootballer& footballer, const FootballerCard& card) {
	return trainingPotential(footballer, card) - footballer.currentTrainPoint;
}

// The part of an ability that comes from training: what is left without equipment, levels, awakenings and re-rolls.
// `awakeN` is the divisor that the game data names.
inline std::int64_t trainedPart(const Ability& ability, const UserFootballer& footballer, const FootballerCard& card,
	const std::optional<UserRoll>& roll, std::int64_t awakeN) {
	const std::int64_t base = card.*ability.base, levelUp = card.*ability.levelUp;
	std::int64_t part =
		footballer.*ability.current - footballer.*ability.worn - base - levelUp * (footballer.level - 1);
	if (footballer.evolveTimes > 1) part -= awakeningGain(card.awakenLevelOne, base, levelUp, awakeN);
	if (footballer.evolveTimes > 0) part -= awakeningGain(card.awakenBeforeLevel, base, levelUp, awakeN);
	return roll ? part - (*roll).*ability.rolled : part;
}
