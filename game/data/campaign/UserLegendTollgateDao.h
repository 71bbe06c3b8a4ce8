#pragma once

#include "game/data/campaign/LegendTollgateView.h"
#include "game/data/campaign/UserLegendTollgate.h"
#include "game/data/database/TableDao.h"

#include <cstdint>
#include <optional>
#include <vector>

class UserLegendTollgateDao : public TableDao<UserLegendTollgate> {
public:
	// The furthest chapter tollgate reached (highest chapter id, then highest index in the chapter.
	std::optional<LegendTollgateView> getLastLegendTollgate() const;
	std::optional<LegendTollgateView> getTollgateViewById(std::int64_t tollgateId) const;
	std::optional<UserLegendTollgate> getByTollgateId(std::int64_t tollgateId) const;
	std::vector<UserLegendTollgate> listEliteTollgates() const;
	bool checkUnlockEliteTollgate() const;
};
