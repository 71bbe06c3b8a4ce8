#pragma once

#include "game/data/campaign/LegendChapterView.h"
#include "game/data/campaign/UserLegendChapter.h"
#include "game/data/database/TableDao.h"

#include <cstdint>
#include <optional>

class UserLegendChapterDao : public TableDao<UserLegendChapter> {
public:
	// The furthest one.
	std::optional<LegendChapterView> getLastUserChapter() const;
	// The one before it, if there is one: the map shows it until it has shown the new one being unlocked.
	std::optional<LegendChapterView> getOldLastUserChapter() const;
	std::optional<LegendChapterView> getByChapterId(std::int64_t chapterId) const;
	std::optional<UserLegendChapter> getUserLegendChapterByUserIdAndCahpterId(std::int64_t chapterId) const;
};
ACCESS(UserLegendChapterDao, userLegendChapterDao)
