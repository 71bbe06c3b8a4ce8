#include "game/data/squad/FightCapacityAmendDao.h"

#include "game/data/database/DaoManager.h"

TABLE(FightCapacityAmend, .group = TableGroup::GameData, .indexes = {"qualityType"})
ACCESS_OBJECT(FightCapacityAmendDao, fightCapacityAmendDao)

std::optional<FightCapacityAmend> FightCapacityAmendDao::getRecordByQualityType(const std::string& qualityType) const {
	return getCachObject<FightCapacityAmend>("select * from FightCapacityAmend where qualityType=?", qualityType);
}
