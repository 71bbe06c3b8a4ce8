#include "game/data/bond/YuanfenConfigDao.h"

TABLE(YuanfenConfig, .group = TableGroup::GameData, .indexes = {"quality"})

std::optional<YuanfenConfig> YuanfenConfigDao::getByQuality(std::int32_t quality) const {
	return getCachObject<YuanfenConfig>("select * from YuanfenConfig where quality=?", quality);
}

std::vector<YuanfenConfig> YuanfenConfigDao::listAll() const {
	return queryCachObject<YuanfenConfig>("select * from YuanfenConfig");
}
