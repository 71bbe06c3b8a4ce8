#include "game/data/campaign/LegendTollgateDao.h"

TABLE(LegendTollgate, .group = TableGroup::GameData, .key = "id", .indexes = {"chapterId"})

std::vector<LegendTollgateView> LegendTollgateDao::listAll(std::int64_t chapterId) const {
	return queryCachObjectWithoutValidate<LegendTollgateView>(
		"select t.*, ut.legendTollgateId is null as locked, ut.score as score, ut.starLevel as starLevel "
		"from LegendTollgate t left join UserLegendTollgate ut on t.id=ut.legendTollgateId "
		"where t.chapterId=? order by t.tollgateIndex asc",
		chapterId);
}

std::optional<LegendTollgate> LegendTollgateDao::getById(std::int64_t tollgateId) const {
	return getCachObject<LegendTollgate>("select * from LegendTollgate where id=?", tollgateId);
}

std::optional<LegendTollgate> LegendTollgateDao::getExpTollgateByIndex(std::int32_t index) const {
	return getCachObject<LegendTollgate>(
		"select * from LegendTollgate where type=? and tollgateIndex=?", LegendTollgate::TYPE_PVE_EXP, index);
}

std::optional<LegendTollgate> LegendTollgateDao::getCoinTollgateByIndex(std::int32_t index) const {
	return getCachObject<LegendTollgate>(
		"select * from LegendTollgate where type=? and tollgateIndex=?", LegendTollgate::TYPE_PVE_GOLD, index);
}

std::vector<LegendTollgate> LegendTollgateDao::listEliteTollgate() const {
	return queryCachObject<LegendTollgate>(
		"select * from LegendTollgate where type=? order by tollgateIndex asc", LegendTollgate::TYPE_PVE_ELITE);
}
