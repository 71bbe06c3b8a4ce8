// Bond stones: placed, merged and sold.

#include "engine/core/Random.h"
#include "game/data/bond/UserYuanfenStoneDao.h"
#include "game/data/bond/YuanfenConfigDao.h"
#include "game/data/reward/RewardType.h"
#include "game/data/rules/BondMerge.h"
#include "game/data/rules/BondSlots.h"
#include "game/net/PlayerCopy.h"
#include "game/net/responses/Growth.h"
#include "host/Rewards.h"
#include "host/Route.h"
#include "host/progress/Deed.h"

#include <algorithm>
#include <set>

namespace {

UserYuanfenStone ownedStone(std::int64_t id) {
	const auto stone = DaoManager::userYuanfenStoneDao->getById(id);
	demand(stone.has_value(), "You don't have that stone.");
	return *stone;
}

// The stones that the game names, with the slots they go to.
std::vector<UserYuanfenStone> namedStones(const Form& form) {
	const auto ids = form.list("details", "userYuanfenStoneId");
	const auto slots = form.list("details", "activeIndex");
	demand(ids.size() == slots.size(), "Those stones make no sense.");
	std::vector<UserYuanfenStone> stones;
	std::set<std::int64_t> kinds, taken;
	for (std::size_t i = 0; i < ids.size(); ++i) {
		UserYuanfenStone& stone = stones.emplace_back(ownedStone(ids[i]));
		demand(isBondSlot(slots[i]) && taken.insert(slots[i]).second, "A slot holds one stone.");
		demand(kinds.insert(stone.yuanfenStoneId).second, "Two stones of one kind can't work side by side.");
		stone.status = UserYuanfenStone::STATUS_ACTIVATE;
		stone.activeIndex = std::int32_t(slots[i]);
	}
	return stones;
}

VhDataChangeResponse changeYuanfen(Player& player, const Form& form) {
	const std::vector<UserYuanfenStone> placed = namedStones(form);
	for (UserYuanfenStone former : DaoManager::userYuanfenStoneDao->listAllActive()) {
		if (std::ranges::find(placed, former.id, &UserYuanfenStone::id) != placed.end()) continue;
		former.status = UserYuanfenStone::STATUS_NORMAL;
		former.activeIndex = 0;
		player.update(former);
	}
	for (const UserYuanfenStone& stone : placed) player.update(stone);
	player.user.version += PlayerCopy::DATA_REFRESH_VERSION_RANGE; // the game has raised its own by as much
	return changed(player);
}
ROUTE("/yuanfen/changeYuanfen.html", changeYuanfen)

// Takes the named stones out of the stock, and returns what each of them is worth.
std::vector<YuanfenConfig> takeStones(Player& player, const Form& form) {
	std::vector<YuanfenConfig> worth;
	for (const std::int64_t id : form.list("ids")) {
		const auto stone = DaoManager::userYuanfenStoneDao->getById(id);
		demand(stone && !stone->isActive(), "One of these stones isn't in your stock.");
		const auto config = DaoManager::yuanfenConfigDao->getByQuality(stone->quality);
		demand(config.has_value(), "Nobody knows what such a stone is worth.");
		worth.push_back(*config);
		player.remove<UserYuanfenStone>(*stone);
	}
	return worth;
}

SynthetizeYuanfenStoneResponse synthetizeYuanfen(Player& player, const Form& form) {
	const std::vector<YuanfenConfig> stones = takeStones(player, form);
	demand(stones.size() >= 2, "Choose at least two stones to merge.");
	const BondMerge merge = bondMerge(stones);
	did(player, Deed::StoneMerged);
	player.payCoins(merge.needCoin);

	SynthetizeYuanfenStoneResponse response;
	if (const auto quality = merge.resultOf(engine::Random::current().integer(1, 100))) {
		RewardDetail stone;
		stone.type = RewardType::YUANFEN;
		stone.linkId = *quality;
		stone.amount = 1;
		response.data.success = true;
		response.data.userYuanfenStoneId = grant(player, {stone}).userYuanfenStones.front().id;
	}
	response.data.changeResult = player.change();
	return response;
}
ROUTE("/yuanfen/synthetizeYuanfen.html", synthetizeYuanfen)

VhDataChangeResponse sellYuanfen(Player& player, const Form& form) {
	const std::vector<YuanfenConfig> stones = takeStones(player, form);
	demand(!stones.empty(), "Choose a stone to sell first.");
	for (const YuanfenConfig& stone : stones) player.user.gameCoin += stone.sellCoin;
	return changed(player);
}
ROUTE("/yuanfen/sellYuanfen.html", sellYuanfen)

} // namespace
