#include "game/match/Stakes.h"

#include "engine/core/InterfaceText.h"
#include "game/data/campaign/EndlessTollgateDao.h"
#include "game/data/campaign/LegendTollgateDao.h"
#include "game/data/campaign/UserLegendTollgateDao.h"
#include "game/data/reward/RewardDetailDao.h"
#include "game/data/rules/TollgateReward.h"

#include <iterator>

namespace zuqiu {

using engine::interfaceText;

std::vector<RewardDetail> Stakes::certain(std::int64_t rewardId) {
	std::vector<RewardDetail> items = DaoManager::rewardDetailDao->listByRewardId(rewardId);
	std::erase_if(items, &RewardDetail::isLuck);
	return items;
}

Stakes Stakes::ofTollgate(std::int64_t id) {
	constexpr std::int32_t win = 3, allStars = 3;
	const auto tollgate = DaoManager::legendTollgateDao->getById(id);
	if (!tollgate) return {};
	const UserLegendTollgate reached =
		DaoManager::userLegendTollgateDao->getByTollgateId(id).value_or(UserLegendTollgate());
	const bool isChapter = tollgate->type == LegendTollgate::TYPE_PVE_NORMAL;
	Stakes stakes{interfaceText(!isChapter               ? "stakes.win"
						  : reached.score < win          ? "stakes.first"
						  : reached.starLevel < allStars ? "stakes.stars"
														 : "stakes.win"),
		certain(rewardOfWin(*tollgate, reached.score))};
	if (const std::int64_t extra = firstWinExtra(*tollgate, reached.score))
		std::ranges::move(certain(extra), std::back_inserter(stakes.reward));
	return stakes;
}

Stakes Stakes::ofFloor(std::int64_t id) {
	const auto floor = DaoManager::endlessTollgateDao->getById(id);
	if (!floor) return {};
	return {floor->last ? interfaceText("stakes.lastFloor") : interfaceText("stakes.floor", floor->tollgateIndex + 1),
		certain(floor->rewardId)};
}

} // namespace zuqiu
