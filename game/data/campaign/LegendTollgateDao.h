#pragma once

#include "game/data/campaign/LegendTollgate.h"
#include "game/data/campaign/LegendTollgateView.h"
#include "game/data/database/TableDao.h"

#include <cstdint>
#include <optional>
#include <vector>

class LegendTollgateDao : public TableDao<LegendTollgate> {
public:
	// The tollgates of one chapter page with the player's score and stars.
	std::vector<LegendTollgateView> listAll(std::int32_t chapterId) const;
	std::optional<LegendTollgate> getById(std::int64_t tollgateId) const;
	std::vector<LegendTollgate> listEliteTollgate() const;
};
