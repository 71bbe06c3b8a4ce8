#include "game/data/campaign/LegendTollgate.h"

#include "game/data/reports/MyTDGAItem.h"

FIELDS_OF(LegendTollgate, id, tollgateIndex, source, name, desc, power, requiredLevel, chapterId, tollgateLevel,
	firstWinRewardId, winRewardId, drawRewardId, loseRewardId, teamName, fightCapacity, formationId, type, icon, iconBg)

std::string LegendTollgate::getTollgateName4TDGA() const {
	if (type == TYPE_PVE_NORMAL) return localizedName() + MyTDGAItem::TOLLGATE_PVE_NORMAL_NAME_SUB;
	if (type == TYPE_PVE_ELITE) return localizedName() + MyTDGAItem::TOLLGATE_PVE_ELITE_NAME_SUB;
	if (type == TYPE_PVE_GOLD) return localizedName() + MyTDGAItem::TOLLGATE_GOLD_NAME_SUB;
	if (type == TYPE_PVE_EXP) return localizedName() + MyTDGAItem::TOLLAGTE_EXP_NAME_SUB;
	return MyTDGAItem::TOLLGATE_UNKNOWN_NAME;
}

std::string LegendTollgate::getTollgateBuyCountName4TDGA() const {
	if (type == TYPE_PVE_ELITE) return MyTDGAItem::BUY_PVE_ELITE_COUNT;
	if (type == TYPE_PVE_GOLD) return MyTDGAItem::BUY_PVE_GOLD_COUNT;
	if (type == TYPE_PVE_EXP) return MyTDGAItem::BUY_PVE_EXP_COUNT;
	return "";
}
