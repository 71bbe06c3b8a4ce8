#pragma once

#include "game/data/database/CachObject.h"

#include <cstdint>
#include <string>

// What the captain of a floor replies, as message keys: to the player's praise, scorn or provocation, and depending on
// whether he lets them pass, fights or gets irritated.
struct EndlessTriggerEvent : CachObject {
	static constexpr const char* PRAISE = "PRAISE";
	static constexpr const char* SCORN = "SCORN";
	static constexpr const char* PROVOKE = "PROVOKE";
	static constexpr const char* PASS = "PASS";
	static constexpr const char* FIGHT = "FIGHT";
	static constexpr const char* IRRITATE = "IRRITATE"; // makes the opponent stronger

	std::int64_t id = 0;
	std::string praisePassDes;
	std::string praiseFightDes;
	std::string praiseIrritateDes;
	std::string scornPassDes;
	std::string scornFightDes;
	std::string scornIrritateDes;
	std::string provokePassDes;
	std::string provokeFightDes;
	std::string provokeIrritateDes;
	FIELDS(EndlessTriggerEvent, id, praisePassDes, praiseFightDes, praiseIrritateDes, scornPassDes, scornFightDes,
		scornIrritateDes, provokePassDes, provokeFightDes, provokeIrritateDes)
	ALL_SIGNED()

	const std::string& getEventDes(const std::string& eventType, const std::string& eventResult) const;
};
