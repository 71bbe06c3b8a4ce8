#include "game/data/competition/UserRankRecordDao.h"

#include "game/data/database/DaoManager.h"

TABLE(UserRankRecord, .group = TableGroup::User, .key = "id", .updates = "status")
ACCESS_OBJECT(UserRankRecordDao, userRankRecordDao)

std::vector<UserRankRecord> UserRankRecordDao::listTopRecords() const {
	return queryCachObject<UserRankRecord>("select * from UserRankRecord order by id desc limit 20");
}

void UserRankRecordDao::updateNewRecordsById(std::int64_t id) const {
	execute("update UserRankRecord set newRecord=0 where id<=?", id);
}
