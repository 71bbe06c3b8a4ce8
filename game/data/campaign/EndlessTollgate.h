#pragma once

#include "game/data/database/CachObject.h"

#include <cstdint>
#include <string>

// A floor of the endless challenge: an opponent whose captain talks to the player first.
struct EndlessTollgate : CachObject {
	std::int64_t id = 0;
	std::int32_t tollgateIndex = 0; // the floor
	std::string name;               // message keys
	std::string teamName;
	std::int32_t tollgateLevel = 0;
	std::int64_t formationId = 0; // of the opponent, like the icon
	std::int64_t fightCapacity = 0;
	bool last = false;
	std::string icon;
	std::string iconBg;
	std::int64_t captainId = 0;
	std::string captainTitle; // message keys
	std::string captainDes;
	std::int64_t triggerId = 0; // his answers, an EndlessTriggerEvent
	std::int64_t rewardId = 0;  // 0 for none
	FIELDS(EndlessTollgate, id, tollgateIndex, name, teamName, tollgateLevel, formationId, fightCapacity, last, icon,
		iconBg, captainId, captainTitle, captainDes, triggerId, rewardId)
	ALL_SIGNED()

	std::string localizedName() const { return localized(name); }
	std::string localizedTeamName() const { return localized(teamName); }
	std::string localizedCapatainTitle() const { return localized(captainTitle); }
	std::string localizedCapatainDes() const { return localized(captainDes); }
};
