#include "game/data/player/UserVipRecordDao.h"

TABLE(UserVipRecord, .group = TableGroup::User, .key = "id", .updates = "buyReward")

namespace {

std::string levelsWithRecords(const std::string& condition) {
	return "select t.*, uvr.id as id, (uvr.buyReward is null) as lockReward, "
		   "(uvr.buyReward not null and uvr.buyReward) as buyReward from (select * from VipConfig where " +
		condition + ") t left join UserVipRecord uvr on t.level=uvr.vipLevel order by t.level asc";
}

} // namespace

std::optional<UserVipRecord> UserVipRecordDao::getById(std::int64_t id) const {
	return getCachObject<UserVipRecord>("select * from UserVipRecord where id=?", id);
}

std::vector<UserVipInfo> UserVipRecordDao::listUserVipInfo() const {
	return queryCachObjectWithoutValidate<UserVipInfo>(levelsWithRecords("level>0"));
}

std::optional<UserVipInfo> UserVipRecordDao::getUserVipInfoByLevel(std::int32_t vipLevel) const {
	return getCachObjectWithoutValidate<UserVipInfo>(levelsWithRecords("level=?"), vipLevel);
}
