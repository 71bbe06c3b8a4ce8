#include "game/app/rewards/RewardRow.h"

#include "game/app/rewards/RewardDetailCell.h"
#include "game/data/reward/RewardDetailDao.h"

BOUND_MEMBERS(RewardRow, cellScale, room, named)
BOUND_HANDLERS(RewardRow)

void RewardRow::show(std::int64_t rewardId) {
	show(DaoManager::rewardDetailDao->listByRewardId(rewardId));
}

void RewardRow::show(const std::vector<RewardDetail>& rewards) {
	node().destroyChildren();
	for (const RewardDetail& reward : rewards) {
		auto& cell = Layout::create<RewardDetailCell>("Prefabs/rewardDetailCell", &node());
		cell.node().setScale({cellScale, cellScale, 1});
		cell.initCell(reward);
		if (!named) cell.hideName();
		if (room > 0) cell.narrow(room / cellScale / float(rewards.size()));
	}
	get<engine::Arrangement>()->arrange();
}
