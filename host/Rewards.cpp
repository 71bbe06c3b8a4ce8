#include "host/Rewards.h"

#include "engine/core/Random.h"
#include "game/data/bond/UserYuanfenStone.h"
#include "game/data/bond/YuanfenStoneDao.h"
#include "game/data/equipment/EquipmentDao.h"
#include "game/data/equipment/EquipmentLevelAttributeDao.h"
#include "game/data/equipment/UserEquipment.h"
#include "game/data/player/TeamLevelDao.h"
#include "game/data/player/User.h"
#include "game/data/reward/RewardDetailDao.h"
#include "game/data/reward/RewardType.h"
#include "game/data/rules/EquipmentLevel.h"
#include "game/data/shop/PropDao.h"
#include "game/data/shop/UserPropDao.h"
#include "game/data/squad/FootballerCardDao.h"
#include "game/data/squad/UserSpallDao.h"
#include "host/Squad.h"

#include <algorithm>

namespace {

// Fragments of a footballer of some quality: how many make him, and what one is worth in an exchange.
struct FragmentKind {
	std::int32_t needed;
	std::int32_t value;
};
FragmentKind fragmentKind(const std::string& quality) {
	if (quality == "ORANGE") return {80, 50};
	if (quality == "PURPLE") return {50, 25};
	if (quality == "RED") return {30, 10};
	return {20, 5};
}

// Gives a value to fragments that were found before there was an exchange.
const SigningIn valueOldFragments([](Player& player) {
	for (UserSpall spall : DaoManager::userSpallDao->listAll()) {
		const auto card = DaoManager::footballerCardDao->getById(spall.footballerId);
		if (spall.fameExp > 0 || !card) continue;
		spall.fameExp = fragmentKind(card->qualityType).value;
		player.update(spall);
		player.reload(); // a change only carries how many there are
	}
});

template <class Row>
Row onlyRow(const std::string& sql, std::int64_t argument, const char* otherwise) {
	const auto rows = BaseDao::queryCachObjectWithoutValidate<Row>(sql, argument);
	demand(!rows.empty(), otherwise);
	return rows.front();
}

UserEquipment newEquipment(Player& player, std::int64_t equipmentId) {
	const auto kind =
		onlyRow<Equipment>("select * from Equipment where id = ?", equipmentId, "There is no such equipment.");
	const auto values = DaoManager::equipmentLevelAttributeDao->getByEquipIdAndLevel(equipmentId, 1);
	demand(values.has_value(), "There is no such equipment.");
	UserEquipment equipment;
	equipment.id = player.newId();
	equipment.userId = player.id;
	equipment.equipId = equipmentId;
	equipment.name = kind.name;
	equipment.qualityType = kind.qualityType;
	equipment.equipType = kind.equipType;
	equipment.status = "NORMAL";
	equipment.maxLevel = std::stoi(kind.maxLevel);
	raise(equipment, *values);
	equipment.sellPrice = values->sellPrice;
	player.add(equipment);
	return equipment;
}

UserYuanfenStone newStone(Player& player, std::int64_t stoneId) {
	UserYuanfenStone stone;
	stone.id = player.newId();
	stone.yuanfenStoneId = stoneId;
	stone.status = UserYuanfenStone::STATUS_NORMAL;
	player.add(stone);
	return stone;
}

UserYuanfenStone newStoneOfQuality(Player& player, std::int64_t quality) {
	const auto kinds =
		BaseDao::queryCachObjectWithoutValidate<YuanfenStone>("select * from YuanfenStone where quality = ?", quality);
	demand(!kinds.empty(), "There is no such stone.");
	return newStone(player, kinds[engine::Random::current().index(kinds.size())].id);
}

void grantOne(Player& player, const RewardDetail& item, RewardResult& result) {
	User& user = player.user;
	const auto money = [&](std::int64_t& purse, std::int64_t& shown) {
		purse += item.amount;
		shown += item.amount;
	};
	std::int64_t unseen = 0;
	if (item.type == RewardType::COIN) return money(user.gameCoin, result.coin);
	if (item.type == RewardType::CASH_COIN) return money(user.cashCoin, result.cashCoin);
	if (item.type == RewardType::HONOR_POINT) return money(user.honorPoint, result.honorPoint);
	if (item.type == RewardType::SPIRIT) return money(user.spirit, result.spirit);
	if (item.type == RewardType::POPU) return money(user.popu, result.popu);
	if (item.type == RewardType::SOUL) return money(user.soul, result.soul);
	if (item.type == RewardType::WILL) return money(user.will, result.will);
	if (item.type == RewardType::GONGXIAN) return money(user.gongxian, unseen);
	if (item.type == RewardType::EXP) {
		result.exp += item.amount;
		return addExperience(player, item.amount);
	}
	if (item.type == RewardType::SPALL) return addSpalls(player, item.linkId, item.amount, &result);
	if (item.type == RewardType::PROP) {
		addProp(player, item.linkId, item.amount);
		if (auto prop = DaoManager::userPropDao->getUserPropByPropId(item.linkId)) {
			prop->count = item.amount;
			result.userProps.push_back(*prop);
		}
		return;
	}
	for (std::int32_t i = 0; i < item.amount; ++i) {
		if (item.type == RewardType::FOOTBALLER)
			result.userFootballers.push_back(newFootballer(player, item.linkId));
		else if (item.type == RewardType::EQUIP)
			result.userEquipments.push_back(newEquipment(player, item.linkId));
		else if (item.type == RewardType::YUANFEN_STONE)
			result.userYuanfenStones.push_back(newStone(player, item.linkId));
		else if (item.type == RewardType::YUANFEN)
			result.userYuanfenStones.push_back(newStoneOfQuality(player, item.linkId));
	}
}

} // namespace

RewardResult grant(Player& player, std::int64_t rewardId) {
	return rewardId == 0 ? RewardResult() : grant(player, DaoManager::rewardDetailDao->listByRewardId(rewardId));
}

RewardResult grantWithRoom(Player& player, std::int64_t rewardId) {
	RewardResult result = grant(player, rewardId);
	if (!result.userFootballers.empty()) demandRoom(player, 0);
	return result;
}

RewardResult grant(Player& player, const std::vector<RewardDetail>& items) {
	RewardResult result;
	for (const RewardDetail& item : items) {
		// An item with a percentage is found by chance.
		if (item.isLuck() && engine::Random::current().integer(1, 100) > item.percent) continue;
		grantOne(player, item, result);
	}
	return result;
}

void addProp(Player& player, std::int64_t propId, std::int32_t count) {
	const auto owned =
		BaseDao::queryCachObjectWithoutValidate<UserProp>("select * from UserProp where propId = ?", propId);
	if (!owned.empty()) {
		UserProp prop = owned.front();
		demand(prop.count + count >= 0, "You don't have enough of that.");
		prop.count += count;
		return player.update(prop);
	}
	demand(count >= 0, "You don't have enough of that.");
	const auto kind = onlyRow<Prop>("select * from Prop where id = ?", propId, "There is no such thing.");
	UserProp prop;
	prop.id = player.newId();
	prop.userId = player.id;
	prop.propId = propId;
	prop.count = count;
	prop.name = kind.name;
	prop.des = kind.des;
	prop.sellPrice = kind.sellPrice;
	prop.showInPropList = kind.showInPropList;
	prop.type = kind.type;
	prop.canUse = kind.canUse;
	prop.useLevel = kind.useLevel;
	player.add(prop);
}

void addSpalls(Player& player, std::int64_t cardId, std::int32_t count, RewardResult* result) {
	const auto owned =
		BaseDao::queryCachObjectWithoutValidate<UserSpall>("select * from UserSpall where footballerId = ?", cardId);
	UserSpall spall;
	if (!owned.empty()) {
		spall = owned.front();
		demand(spall.count + count >= 0, "You don't have enough fragments.");
		spall.count += count;
		player.update(spall);
	} else {
		demand(count >= 0, "You don't have enough fragments.");
		const auto card = onlyRow<FootballerCard>(
			"select * from FootballerCard where id = ?", cardId, "There is no such footballer.");
		spall.id = player.newId();
		spall.footballerId = cardId;
		spall.count = count;
		const FragmentKind kind = fragmentKind(card.qualityType);
		spall.fameExp = kind.value;
		spall.synthetizeCount = kind.needed;
		spall.popuLimitCount = spall.synthetizeCount / 2;
		player.add(spall);
	}
	if (!result) return;
	const auto same = std::ranges::find(result->spalls, cardId, &UserSpall::footballerId);
	if (same != result->spalls.end()) {
		same->count += count;
	} else {
		spall.count = count;
		result->spalls.push_back(spall);
	}
}

void addExperience(Player& player, std::int64_t exp) {
	User& user = player.user;
	user.exp += exp;
	for (;;) {
		const auto present = DaoManager::teamLevelDao->getByLevel(user.level);
		const auto next = DaoManager::teamLevelDao->getByLevel(user.level + 1);
		if (present && !next) user.exp = std::min(user.exp, present->exp); // the last level fills, and stays full
		if (!present || !next || user.exp < present->exp) return;
		user.exp -= present->exp; // it counts from the level's beginning
		++user.level;
		user.packageSize += next->packageLimit - present->packageLimit;
		LevelUp::run(player);
	}
}
