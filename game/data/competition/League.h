#pragma once

#include "engine/core/DateTime.h"
#include "game/data/database/CachObject.h"

#include <cstdint>
#include <string>

// A season of the league: six phases, each played within its own time.
struct League : CachObject {
	static constexpr const char* PHASE_QUALIFIER = "QUALIFIER";
	static constexpr const char* PHASE_GROUP32 = "GROUP32";
	static constexpr const char* PHASE_GROUP16 = "GROUP16";
	static constexpr const char* PHASE_GROUP8 = "GROUP8";
	static constexpr const char* PHASE_SEMIFINAL = "SEMIFINAL";
	static constexpr const char* PHASE_FINAL = "FINAL";
	static constexpr const char* PHASE_END = "END";

	std::int64_t id = 0;
	std::string name;
	std::string phase;           // the current one
	std::int32_t phaseIndex = 0; // the same as a number
	std::int32_t session = 0;    // number of the season
	engine::DateTime qualifierBeginTimeFormate;
	engine::DateTime qualifierEndTimeFormate;
	engine::DateTime group32BeginTimeFormate;
	engine::DateTime group32EndTimeFormate;
	engine::DateTime group16BeginTimeFormate;
	engine::DateTime group16EndTimeFormate;
	engine::DateTime group8BeginTimeFormate;
	engine::DateTime group8EndTimeFormate;
	engine::DateTime semifinalBeginTimeFormate;
	engine::DateTime semifinalEndTimeFormate;
	engine::DateTime finalBeginTimeFormate;
	engine::DateTime finalEndTimeFormate;
	FIELDS_APART(League)
	ALL_SIGNED()

	using DateTime = engine::DateTime;

	bool isQualifierFightTime(DateTime now) const {
		return qualifierBeginTimeFormate < now && now < qualifierEndTimeFormate;
	}
	bool isGroup32FightTime(DateTime now) const { return group32BeginTimeFormate < now && now < group32EndTimeFormate; }
	bool isGroup16FightTime(DateTime now) const { return group16BeginTimeFormate < now && now < group16EndTimeFormate; }
	bool isGroup8FightTime(DateTime now) const { return group8BeginTimeFormate < now && now < group8EndTimeFormate; }
	bool isSemifinalFightTime(DateTime now) const {
		return semifinalBeginTimeFormate < now && now < semifinalEndTimeFormate;
	}
	bool isFinalFightTime(DateTime now) const { return finalBeginTimeFormate < now && now < finalEndTimeFormate; }
	bool isFightingTime() const; // one of the phases is being played now

	DateTime getCurrentPhaseBeginTime() const;
	DateTime getCurrentPhaseEndTime() const;
	bool isGroup32() const { return phase == PHASE_GROUP32; }
	// Bets are taken for the current phase while no match is on.
	bool canBet(const std::string& wanted) const { return wanted == phase && !isFightingTime(); }
};
