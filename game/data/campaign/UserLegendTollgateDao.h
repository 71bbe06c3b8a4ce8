#pragma once

#include "game/data/campaign/LegendTollgateView.h"
#include "game/data/campaign/UserLegendTollgate.h"
#include "game/data/database/TableDao.h"

#include <cstdint>
#include <optional>
#include <vector>

class UserLegendTollgateDao : public TableDao<UserLegendTollgate> {
public:
	std::optional<UserLegendTollgate> getByTollgateId(std::int64_t tollgateId) const;
	std::optional<LegendTollgateView> getTollgateViewById(std::int64_t tollgateId) const;

	// Normal ones: the furthest, and the one after a given one.
	std::optional<LegendTollgateView> getLastLegendTollgate() const;
	std::optional<UserLegendTollgate> getNextLegendTollgate(std::int64_t legendTolltageId) const;

	std::vector<UserLegendTollgate> listEliteTollgates() const;
	// Winning the last tollgate of the second chapter unlocks the elite ones.
	bool checkUnlockEliteTollgate() const;
	// How many elite ones can be played, up to the given one; 0 counts all of them.
	std::int32_t getLatestEnabledEliteTollgateIndex(std::int64_t tollgateId) const;
};
ACCESS(UserLegendTollgateDao, userLegendTollgateDao)
