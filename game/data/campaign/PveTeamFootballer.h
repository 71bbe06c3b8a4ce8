#pragma once

#include "engine/core/Numbers.h"
#include "game/data/database/CachObject.h"

#include <cstdint>

// One footballer of an opponent line-up.
struct PveTeamFootballer : CachObject {
	std::int64_t id = 0;
	std::int64_t tollgateId = 0;       // whose line-up it is: a tollgate or a floor of the endless challenge
	std::int64_t footballerCardId = 0; // his TollgateFootballerCard
	std::int32_t position = 0;         // in the line-up, the goalkeeper first
	std::int64_t agility = 0;
	std::int64_t strength = 0;
	std::int64_t technique = 0;
	std::int64_t defense = 0;
	std::int64_t fighting = 0;
	std::int64_t physicalPower = 0;
	std::int64_t fightCapacity = 0;
	FIELDS(PveTeamFootballer, id, tollgateId, footballerCardId, position, agility, strength, technique, defense,
		fighting, physicalPower, fightCapacity)
	ALL_SIGNED()

	// For one match: an irritated opponent plays better.
	void increaseAbilityByPercent(std::int32_t increasePercent) {
		for (std::int64_t* ability : {&agility, &strength, &technique, &defense, &fighting, &physicalPower})
			*ability += engine::roundToZero<std::int64_t>(double(*ability * increasePercent) * 0.01);
	}
};
