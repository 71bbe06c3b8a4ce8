#pragma once

#include "engine/core/DateTime.h"
#include "game/data/database/CachObject.h"

#include <cstdint>
#include <string>

// One league season.
struct League : CachObject {
	std::int64_t id = 0;         // season identifier
	std::string name;            // season name, shown on the league screens
	std::string phase;           // the current phase
	std::int32_t phaseIndex = 0; // the current phase as a number
	std::int32_t session = 0;    // season number
	engine::DateTime qualifierBeginTimeFormate;
	engine::DateTime qualifierEndTimeFormate;
	engine::DateTime group32BeginTimeFormate; // begin of the group-32 stage
	engine::DateTime group32EndTimeFormate;   // end of the group-32 stage
	engine::DateTime group16BeginTimeFormate; // begin of the round of 16
	engine::DateTime group16EndTimeFormate;   // end of the round of 16
	engine::DateTime group8BeginTimeFormate;  // begin of the round of 8
	engine::DateTime group8EndTimeFormate;    // end of the round of 8
	engine::DateTime semifinalBeginTimeFormate;
	engine::DateTime semifinalEndTimeFormate;
	engine::DateTime finalBeginTimeFormate;
	engine::DateTime finalEndTimeFormate;
	FIELDS(League, id, name, phase, phaseIndex, session, qualifierBeginTimeFormate, qualifierEndTimeFormate,
		group32BeginTimeFormate, group32EndTimeFormate, group16BeginTimeFormate, group16EndTimeFormate,
		group8BeginTimeFormate, group8EndTimeFormate, semifinalBeginTimeFormate, semifinalEndTimeFormate,
		finalBeginTimeFormate, finalEndTimeFormate)
	ALL_SIGNED()
};
