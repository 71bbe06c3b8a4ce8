#pragma once

#include "game/data/competition/League.h"
#include "game/data/database/TableDao.h"

#include <optional>
#include <vector>

class LeagueDao : public TableDao<League> {
public:
	// The server always sends every season; none at all leaves none.
	void clearAndInsert(const std::vector<League>& leagues) const;
	void clearAndInsert(const std::optional<std::vector<League>>& leagues) const;
	// The newest season that runs, from a day before its first match to a day after its last.
	std::optional<League> getActivateLeague() const;
};
ACCESS(LeagueDao, leagueDao)
