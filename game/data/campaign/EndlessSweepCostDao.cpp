#include "game/data/campaign/EndlessSweepCostDao.h"

TABLE(EndlessSweepCost, .group = TableGroup::GameData, .indexes = {"type, tollgateCount"})

std::optional<EndlessSweepCost> EndlessSweepCostDao::getRecordByTypeAndTollgateCount(
	const std::string& type, std::int32_t count) const {
	return getCachObject<EndlessSweepCost>(
		"select * from EndlessSweepCost where type=? and tollgateCount=?", type, count);
}
