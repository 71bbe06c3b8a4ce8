#pragma once

#include "game/data/campaign/LegendTollgateView.h"
#include "game/data/database/TableDao.h"

#include <cstdint>
#include <optional>
#include <vector>

class LegendTollgateDao : public TableDao<LegendTollgate> {
public:
	// Those of a chapter, in order.
	std::vector<LegendTollgateView> listAll(std::int64_t chapterId) const;
	std::optional<LegendTollgate> getById(std::int64_t tollgateId) const;
	std::optional<LegendTollgate> getExpTollgateByIndex(std::int32_t index) const;
	std::optional<LegendTollgate> getCoinTollgateByIndex(std::int32_t index) const;
	std::vector<LegendTollgate> listEliteTollgate() const;
};
ACCESS(LegendTollgateDao, legendTollgateDao)
