#pragma once

#include "game/data/database/TableDao.h"
#include "game/data/device/ChapterRecord.h"

#include <cstdint>
#include <optional>
#include <vector>

class ChapterRecordDao : public TableDao<ChapterRecord> {
public:
	// Notes a chapter that the player has reached; a lower one than before changes nothing.
	void insertOrUpdate(std::int64_t userId, std::int32_t chapterIndex) const;
	std::optional<ChapterRecord> getByUserId(std::int64_t userId) const;
	std::vector<ChapterRecord> listAll() const;
};
ACCESS(ChapterRecordDao, chapterRecordDao)
