#include "game/match/Stakes.h"

#include "engine/core/InterfaceText.h"
#include "game/data/campaign/EndlessTollgateDao.h"
#include "game/data/campaign/LegendTollgateDao.h"
#include "game/data/campaign/UserLegendTollgateDao.h"
#include "game/data/reward/RewardDetailDao.h"
#include "game/data/reward/RewardSum.h"
#include "game/data/rules/TollgateReward.h"

#include <algorithm>

namespace zuqiu {

using engine::interfaceText;

std::vector<RewardDetail> Stakes::certain(std::int64_t rewardId) {
	std::vector<RewardDetail> items = DaoManager::rewardDetailDao->listByRewardId(rewardId);
	std::erase_if(items, [](const RewardDetail& item) { return item.isLuck(); });
	return items;
}

// Chapter and elite matches count stars, and a win opens the next one.
static const char* wordsOf(const LegendTollgate& tollgate, const UserLegendTollgate& reached) {
	constexpr std::int32_t win = 3, allStars = 3;
	if (tollgate.type != LegendTollgate::TYPE_PVE_NORMAL && tollgate.type != LegendTollgate::TYPE_PVE_ELITE)
		return "stakes.win";
	const auto isBehind = [&](const LegendTollgate& other) {
		return other.type == tollgate.type && other.id > tollgate.id;
	};
	if (reached.score < win && std::ranges::any_of(DaoManager::legendTollgateDao->rows(), isBehind))
		return "stakes.first";
	return reached.starLevel < allStars ? "stakes.stars" : "stakes.win";
}

Stakes Stakes::ofTollgate(std::int64_t id) {
	const auto tollgate = DaoManager::legendTollgateDao->getById(id);
	if (!tollgate) return {};
	const UserLegendTollgate reached =
		DaoManager::userLegendTollgateDao->getByTollgateId(id).value_or(UserLegendTollgate());
	Stakes stakes{interfaceText(wordsOf(*tollgate, reached)), certain(rewardOfWin(*tollgate, reached.score))};
	for (const RewardDetail& extra : certain(firstWinExtra(*tollgate, reached.score))) addReward(stakes.reward, extra);
	return stakes;
}

Stakes Stakes::ofFloor(std::int64_t id) {
	const auto floor = DaoManager::endlessTollgateDao->getById(id);
	if (!floor) return {};
	return {floor->last ? interfaceText("stakes.lastFloor") : interfaceText("stakes.floor", floor->tollgateIndex + 1),
		certain(floor->rewardId)};
}

} // namespace zuqiu
