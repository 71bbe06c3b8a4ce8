#include "game/app/rewards/RewardCells.h"

#include "game/data/bond/UserYuanfenStone.h"
#include "game/data/equipment/UserEquipment.h"
#include "game/data/reward/RewardType.h"
#include "game/data/shop/UserProp.h"
#include "game/data/squad/UserFootballer.h"
#include "game/data/squad/UserSpall.h"

#include <algorithm>

namespace {

using Cells = std::vector<RewardCellWithCount>;

void addAmount(Cells& cells, std::int64_t amount, const char* type) {
	if (amount > 0) cells.push_back({amount, type, 0});
}

// Counts the same thing in one cell.
void addAlike(Cells& cells, std::int64_t count, const char* type, std::int64_t linkId) {
	const auto same = std::ranges::find_if(
		cells, [&](const RewardCellWithCount& cell) { return cell.type == type && cell.linkId == linkId; });
	if (same == cells.end())
		cells.push_back({count, type, linkId});
	else
		same->count += count;
}

template <class Reward>
void displayLists(Cells& cells, const Reward& reward) {
	for (const UserSpall& spall : reward.spalls) cells.push_back({spall.count, RewardType::SPALL, spall.footballerId});
	for (const UserFootballer& one : reward.userFootballers)
		addAlike(cells, 1, RewardType::FOOTBALLER, one.footballerCardId);
	for (const UserProp& prop : reward.userProps) addAlike(cells, prop.count, RewardType::PROP, prop.propId);
	for (const UserEquipment& one : reward.userEquipments) cells.push_back({1, RewardType::EQUIP, one.equipId});
	for (const UserYuanfenStone& one : reward.userYuanfenStones)
		cells.push_back({1, RewardType::YUANFEN_STONE, one.yuanfenStoneId});
}

} // namespace

std::vector<RewardCellWithCount> displayRewards(const RewardResultResponseData& reward) {
	Cells cells;
	addAmount(cells, reward.cashCoin, RewardType::CASH_COIN);
	addAmount(cells, reward.popu, RewardType::POPU);
	addAmount(cells, reward.honorPoint, RewardType::HONOR_POINT);
	displayLists(cells, reward);
	return cells;
}

std::vector<RewardCellWithCount> displayRankRewards(const RewardResult& reward) {
	Cells cells;
	addAmount(cells, reward.cashCoin, RewardType::CASH_COIN);
	addAmount(cells, reward.popu, RewardType::POPU);
	displayLists(cells, reward);
	return cells;
}

Routine animationRewardCell(std::vector<RewardCellWithCount> cells, Ref<Node> rewardObj) {
	constexpr float width = 115, firstPlace = 57;
	co_await seconds(0.5);
	for (std::size_t i = 0; i < cells.size(); ++i) {
		const RewardCellWithCount& reward = cells[i];
		Node& cell = Layout::create("Prefabs/gameResultCellParentWithAnimation", rewardObj.get());
		cell.getBelow<GameResultCell>()->initCell(reward.count, reward.type, reward.linkId);
		cell.setPosition({firstPlace + width * (float(i) - float(cells.size()) / 2), 0});
		co_await seconds(4 / 24.0);
	}
}
