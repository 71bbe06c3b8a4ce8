#pragma once

#include "game/data/database/CachObject.h"

#include <cstdint>
#include <string>

// A tollgate: an opponent of the campaign who bars the way until he is beaten.
struct LegendTollgate : CachObject {
	static constexpr const char* TYPE_PVE_NORMAL = "PVE_NORMAL";
	static constexpr const char* TYPE_PVE_ELITE = "PVE_ELITE";
	static constexpr const char* TYPE_PVE_GOLD = "PVE_GOLD";
	static constexpr const char* TYPE_PVE_EXP = "PVE_EXP";

	std::int64_t id = 0;
	std::int32_t tollgateIndex = 0; // its place among those of its chapter or kind
	std::string source;
	std::string name; // message keys
	std::string desc;
	std::int32_t power = 0;         // what a match costs
	std::int32_t requiredLevel = 0; // team level
	std::int32_t chapterId = 0;     // for normal ones
	std::int32_t tollgateLevel = 0;
	std::int64_t firstWinRewardId = 0; // the Reward for each result
	std::int64_t winRewardId = 0;
	std::int64_t drawRewardId = 0;
	std::int64_t loseRewardId = 0;
	std::string teamName; // message key
	std::int64_t fightCapacity = 0;
	std::int64_t formationId = 0; // of the opponent, like the icon
	std::string type;
	std::string icon;
	std::string iconBg;
	FIELDS_APART(LegendTollgate)
	ALL_SIGNED()

	std::string localizedName() const { return localized(name); }
	std::string localizedDesc() const { return localized(desc); }
	std::string localizedTeamName() const { return localized(teamName); }

	// Names for the statistics: of the tollgate, and of an extra play bought for it.
	std::string getTollgateName4TDGA() const;
	std::string getTollgateBuyCountName4TDGA() const;
};
