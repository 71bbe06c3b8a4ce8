#include "game/data/bond/YuanfenAttributeDao.h"

#include "game/data/bond/YuanfenFootballerDao.h"

TABLE(YuanfenAttribute, .group = TableGroup::GameData, .key = "id")

YuanfenView YuanfenView::copy(std::int32_t slot) const {
	YuanfenView other = *this;
	other.index = slot;
	other.checkSum.clear();
	return other;
}

std::optional<YuanfenAttribute> YuanfenAttributeDao::getById(std::int64_t id) const {
	return getCachObject<YuanfenAttribute>("select * from YuanfenAttribute where id=?", id);
}

std::optional<YuanfenView> YuanfenAttributeDao::getYuanfenViewById(std::int64_t id) const {
	return getCachObject<YuanfenView>("select * from YuanfenAttribute where id=?", id);
}

std::optional<YuanfenView> YuanfenAttributeDao::getYuanfenViewById(std::int64_t id, std::int64_t stoneId) const {
	std::optional<YuanfenView> view = getYuanfenViewById(id);
	if (view) view->footballerIds = DaoManager::yuanfenFootballerDao->listByStoneId(stoneId);
	return view;
}
