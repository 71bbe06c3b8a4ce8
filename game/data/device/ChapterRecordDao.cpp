#include "game/data/device/ChapterRecordDao.h"

#include "game/data/database/DaoManager.h"

TABLE(ChapterRecord, .group = TableGroup::Device, .key = "userId", .indexes = {"userId"})
ACCESS_OBJECT(ChapterRecordDao, chapterRecordDao)

std::optional<ChapterRecord> ChapterRecordDao::getByUserId(std::int64_t userId) const {
	return getCachObject<ChapterRecord>("select * from ChapterRecord where userId=?", userId);
}

std::vector<ChapterRecord> ChapterRecordDao::listAll() const {
	return queryCachObject<ChapterRecord>("select * from ChapterRecord");
}
