#pragma once

#include "game/data/database/TableDao.h"
#include "game/data/device/ChapterRecord.h"

#include <cstdint>
#include <optional>
#include <vector>

class ChapterRecordDao : public TableDao<ChapterRecord> {
public:
	std::optional<ChapterRecord> getByUserId(std::int64_t userId) const;
	std::vector<ChapterRecord> listAll() const;
};
