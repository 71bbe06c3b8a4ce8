#pragma once

#include "game/data/campaign/LegendChapterView.h"
#include "game/data/campaign/UserLegendChapter.h"
#include "game/data/database/TableDao.h"

#include <cstdint>
#include <optional>

class UserLegendChapterDao : public TableDao<UserLegendChapter> {
public:
	std::optional<LegendChapterView> getLastUserChapter() const;
	std::optional<LegendChapterView> getByChapterId(std::int64_t chapterId) const;
	std::optional<UserLegendChapter> getUserLegendChapterByUserIdAndCahpterId(std::int64_t chapterId) const;
};
