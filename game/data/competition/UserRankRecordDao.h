#pragma once

#include "game/data/competition/UserRankRecord.h"
#include "game/data/database/TableDao.h"

#include <cstdint>
#include <vector>

class UserRankRecordDao : public TableDao<UserRankRecord> {
public:
	// The 20 newest attacks, newest first.
	std::vector<UserRankRecord> listTopRecords() const;
	void updateNewRecordsById(std::int64_t id) const;
};
