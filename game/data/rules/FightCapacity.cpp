#include "game/data/rules/FightCapacity.h"

#include "game/data/squad/FightCapacityPositionRateDao.h"

std::int64_t fightCapacity(const std::string& position, const Abilities& abilities) {
	const auto rates = DaoManager::fightCapacityPositionRateDao->getRecordByPosition(position);
	return rates ? fightCapacity(*rates, abilities) : 0;
}
