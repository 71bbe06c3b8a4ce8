#include "game/data/campaign/EndlessSweepCostDao.h"

#include "game/data/database/DaoManager.h"

TABLE(EndlessSweepCost, .group = TableGroup::GameData, .indexes = {"type, tollgateCount"})
ACCESS_OBJECT(EndlessSweepCostDao, endlessSweepCostDao)

std::optional<EndlessSweepCost> EndlessSweepCostDao::getRecordByTypeAndTollgateCount(
	const std::string& type, std::int32_t count) const {
	return getCachObject<EndlessSweepCost>(
		"select * from EndlessSweepCost where type=? and tollgateCount=?", type, count);
}
