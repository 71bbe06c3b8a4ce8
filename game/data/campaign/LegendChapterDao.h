#pragma once

#include "game/data/campaign/LegendChapterView.h"
#include "game/data/database/TableDao.h"

#include <cstdint>
#include <optional>
#include <string>
#include <vector>

class LegendChapterDao : public TableDao<LegendChapter> {
public:
	std::vector<LegendChapterView> listAllChaptersByType(const std::string& type) const;
	// Those that the player has reached.
	std::vector<LegendChapterView> listAllUnlockedChaptersByType(const std::string& type) const;
	std::optional<LegendChapter> getById(std::int64_t id) const;
};
ACCESS(LegendChapterDao, legendChapterDao)
