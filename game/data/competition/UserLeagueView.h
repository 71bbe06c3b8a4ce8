#pragma once

#include "game/data/competition/UserLeague.h"

#include <cstdint>
#include <string>

// A UserLeague with the team itself.
struct UserLeagueView : UserLeague {
	std::int64_t totalFightCapacity = 0;
	std::string teamName;
	std::string icon;
	std::string iconBg;
	FIELDS_OVER(UserLeague, UserLeagueView, totalFightCapacity, teamName, icon, iconBg)

	// For the two teams of a pairing: whether all matches are played, and whether this team is through.
	bool isGroupOver(const UserLeagueView& other) const;
	bool isWinToUser(const UserLeagueView& other) const;
	// Whether this team ranks higher in a table: by points, then by goals, then by strength.
	bool isAbove(const UserLeagueView& other) const;

	std::int32_t goalDifference() const { return goalAll() - homeFumbles - awayFumbles; }
	std::int32_t goalAll() const { return homeGoals + awayGoals; }
	std::string getGroupDesc() const;
	std::string getFightResult() const;
};
