#pragma once

#include "game/data/competition/League.h"
#include "game/data/database/TableDao.h"

#include <optional>
#include <vector>

class LeagueDao : public TableDao<League> {
public:
	// The server always sends every season, so these replace what is stored; a missing list leaves none.
	void clearAndInsert(const std::vector<League>& leagues) const;
	void clearAndInsert(const std::optional<std::vector<League>>& leagues) const;
	// The newest current season; one counts as current from a day before its first match to a day after its last.
	std::optional<League> getActivateLeague() const;
};
ACCESS(LeagueDao, leagueDao)
