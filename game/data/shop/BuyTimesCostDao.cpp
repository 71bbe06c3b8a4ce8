#include "game/data/shop/BuyTimesCostDao.h"

#include <map>

TABLE(BuyTimesCost, .group = TableGroup::GameData)

namespace {

std::optional<std::string> find(const std::map<std::string, std::string>& types, const std::string& type) {
	const auto found = types.find(type);
	if (found == types.end()) return std::nullopt;
	return found->second;
}

} // namespace

std::optional<std::string> BuyTimesCost::getBuyTimesCostTypeByPropType(const std::string& propType) {
	return find({{"GOLD", "GOLD_PROP"}, {"HUIFU_PVE", "PVE_POWER"}, {"HUIFU_PVP", "PVP_POWER"}}, propType);
}

std::optional<std::string> BuyTimesCost::getBuyTimesCostTypeByTollgateType(const std::string& tollgateType) {
	return find(
		{{"PVE_ELITE", "ELITE_TOLLGATE"}, {"PVE_GOLD", "GOLD_TOLLGATE"}, {"PVE_EXP", "EXP_TOLLGATE"}}, tollgateType);
}

std::optional<BuyTimesCost> BuyTimesCostDao::getRecordByTypeAndTime(const std::string& type, std::int32_t time) const {
	return getCachObject<BuyTimesCost>(
		"select * from BuyTimesCost where type=? and time<=? order by time desc limit 1", type, time);
}
