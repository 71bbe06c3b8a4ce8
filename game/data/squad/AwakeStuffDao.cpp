#include "game/data/squad/AwakeStuffDao.h"

TABLE(AwakeStuff, .group = TableGroup::GameData, .indexes = {"quality, times"})

std::optional<AwakeStuff> AwakeStuffDao::getAwakeStuffByQualityAndTimes(
	const std::string& quality, std::int64_t times) const {
	return getCachObject<AwakeStuff>("select * from AwakeStuff where quality=? and times=?", quality, times);
}
