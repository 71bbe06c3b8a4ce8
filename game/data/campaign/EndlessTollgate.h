#pragma once

#include "game/data/database/CachObject.h"

#include <cstdint>
#include <string>

// One floor of the endless challenge.
struct EndlessTollgate : CachObject {
	std::int64_t id = 0;            // floor identifier
	std::int32_t tollgateIndex = 0; // floor number
	std::string name;               // message key of the floor name (localizedName)
	std::string teamName;           // message key of the opponent team name (localizedTeamName)
	std::int32_t tollgateLevel = 0;
	std::int64_t formationId = 0;   // the opponent's formation
	std::int64_t fightCapacity = 0; // the opponent's fight capacity
	bool last = false;
	std::string icon;   // the opponent team's icon
	std::string iconBg; // the opponent team's icon background
	std::int64_t captainId = 0;
	std::string captainTitle;   // message key of the captain's title (localizedCapatainTitle)
	std::string captainDes;     // message key of the captain's words (localizedCapatainDes)
	std::int64_t triggerId = 0; // the floor's event texts (EndlessTriggerEvent.id)
	std::int64_t rewardId = 0;  // the floor reward
	FIELDS(EndlessTollgate, id, tollgateIndex, name, teamName, tollgateLevel, formationId, fightCapacity, last, icon,
		iconBg, captainId, captainTitle, captainDes, triggerId, rewardId)
	ALL_SIGNED()

	std::string localizedName() const { return localized(name); }
	std::string localizedTeamName() const { return localized(teamName); }
	std::string localizedCapatainTitle() const { return localized(captainTitle); }
	std::string localizedCapatainDes() const { return localized(captainDes); }
};
