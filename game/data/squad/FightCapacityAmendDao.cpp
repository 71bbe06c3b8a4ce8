#include "game/data/squad/FightCapacityAmendDao.h"

TABLE(FightCapacityAmend, .group = TableGroup::GameData, .indexes = {"qualityType"})

std::optional<FightCapacityAmend> FightCapacityAmendDao::getRecordByQualityType(const std::string& qualityType) const {
	return getCachObject<FightCapacityAmend>("select * from FightCapacityAmend where qualityType=?", qualityType);
}
