#include "game/data/device/ChapterRecordDao.h"

TABLE(ChapterRecord, .group = TableGroup::Device, .key = "userId")

void ChapterRecordDao::insertOrUpdate(std::int64_t userId, std::int32_t chapterIndex) const {
	std::optional<ChapterRecord> record = getByUserId(userId);
	if (!record) {
		remove(userId); // a row with a wrong checksum would stand beside the new one and spoil it
		insert(ChapterRecord(userId, chapterIndex));
	} else if (record->currentChapterIndex < chapterIndex) {
		record->currentChapterIndex = chapterIndex;
		record->showAnimation = false;
		update(*record);
	}
}

std::optional<ChapterRecord> ChapterRecordDao::getByUserId(std::int64_t userId) const {
	return getCachObject<ChapterRecord>("select * from ChapterRecord where userId=?", userId);
}

std::vector<ChapterRecord> ChapterRecordDao::listAll() const {
	return queryCachObject<ChapterRecord>("select * from ChapterRecord");
}
