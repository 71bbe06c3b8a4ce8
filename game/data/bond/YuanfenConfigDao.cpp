#include "game/data/bond/YuanfenConfigDao.h"

#include "game/data/database/DaoManager.h"

TABLE(YuanfenConfig, .group = TableGroup::GameData, .indexes = {"quality"})
ACCESS_OBJECT(YuanfenConfigDao, yuanfenConfigDao)

std::optional<YuanfenConfig> YuanfenConfigDao::getByQuality(std::int32_t quality) const {
	return getCachObject<YuanfenConfig>("select * from YuanfenConfig where quality=?", quality);
}

std::vector<YuanfenConfig> YuanfenConfigDao::listAll() const {
	return queryCachObject<YuanfenConfig>("select * from YuanfenConfig");
}
