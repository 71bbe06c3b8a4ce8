#pragma once

#include "game/data/database/TableDao.h"
#include "game/data/player/UserVipInfo.h"
#include "game/data/player/UserVipRecord.h"

#include <cstdint>
#include <optional>
#include <vector>

class UserVipRecordDao : public TableDao<UserVipRecord> {
public:
	std::optional<UserVipRecord> getById(std::int64_t id) const;
	// Every level above 0, reached or not.
	std::vector<UserVipInfo> listUserVipInfo() const;
	std::optional<UserVipInfo> getUserVipInfoByLevel(std::int32_t vipLevel) const;
};
ACCESS(UserVipRecordDao, userVipRecordDao)
