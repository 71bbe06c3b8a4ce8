#pragma once

#include "game/data/database/CachObject.h"

#include <cstdint>
#include <string>

// The captain's texts of one floor event: one message key for each pair of event type and result.
struct EndlessTriggerEvent : CachObject {
	static constexpr const char* IRRITATE = "IRRITATE"; // the result that makes the opponent stronger

	std::int64_t id = 0;            // row identifier (EndlessTollgate.triggerId)
	std::string praisePassDes;      // message key
	std::string praiseFightDes;     // type "PRAISE", result "FIGHT"
	std::string praiseIrritateDes;  // type "PRAISE", result "IRRITATE"
	std::string scornPassDes;       // type "SCORN", result "PASS"
	std::string scornFightDes;      // type "SCORN", result "FIGHT"
	std::string scornIrritateDes;   // type "SCORN", result "IRRITATE"
	std::string provokePassDes;     // type "PROVOKE", result "PASS"
	std::string provokeFightDes;    // type "PROVOKE", result "FIGHT"
	std::string provokeIrritateDes; // type "PROVOKE", result "IRRITATE"
	FIELDS(EndlessTriggerEvent, id, praisePassDes, praiseFightDes, praiseIrritateDes, scornPassDes, scornFightDes,
		scornIrritateDes, provokePassDes, provokeFightDes, provokeIrritateDes)
	ALL_SIGNED()
};
