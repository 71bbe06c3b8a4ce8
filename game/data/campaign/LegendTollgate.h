#pragma once

#include "game/data/database/CachObject.h"

#include <cstdint>
#include <string>

// One tollgate of any of the four kinds.
struct LegendTollgate : CachObject {
	std::int64_t id = 0;            // tollgate identifier
	std::int32_t tollgateIndex = 0; // order within the chapter (normal) or within the kind (elite, gold, exp)
	std::string source;
	std::string name;               // message key of the tollgate name (localizedName)
	std::string desc;               // message key of the description (localizedDesc)
	std::int32_t power = 0;         // the power figure shown on the tollgate details dialog
	std::int32_t requiredLevel = 0; // the required team level shown on the tollgate details dialog
	std::int32_t chapterId = 0;     // the chapter (LegendChapter.id) of a normal tollgate
	std::int32_t tollgateLevel = 0;
	std::int64_t firstWinRewardId = 0;
	std::int64_t winRewardId = 0;
	std::int64_t drawRewardId = 0;  // reward package of a draw
	std::int64_t loseRewardId = 0;  // reward package of a loss
	std::string teamName;           // message key of the opponent team name (localizedTeamName)
	std::int64_t fightCapacity = 0; // the opponent's fight capacity (shown, and handed to the match)
	std::int64_t formationId = 0;   // the opponent's formation
	std::string type;               // the kind
	std::string icon;               // the opponent team's icon
	std::string iconBg;             // the opponent team's icon background
	FIELDS(LegendTollgate, id, tollgateIndex, source, name, desc, power, requiredLevel, chapterId, tollgateLevel,
		firstWinRewardId, winRewardId, drawRewardId, loseRewardId, teamName, fightCapacity, formationId, type, icon,
		iconBg)
	ALL_SIGNED()

	std::string localizedName() const { return localized(name); }
	std::string localizedDesc() const { return localized(desc); }
	std::string localizedTeamName() const { return localized(teamName); }
};
