#include "game/data/reward/RewardDao.h"

TABLE(Reward, .group = TableGroup::Reward, .key = "id")

std::optional<Reward> RewardDao::getById(std::int64_t id) const {
	return getCachObject<Reward>("select * from Reward where id=?", id);
}

void RewardDao::insertForce(const std::vector<Reward>& rewards) const {
	for (const Reward& reward : rewards) {
		remove(reward);
		insert(reward);
	}
}
