#include "tools/balance/Errands.h"

#include "engine/core/Text.h"
#include "game/data/device/ChannelToken.h"

namespace {

// Requests to one route: the fields of its form, and a query for their values, one request per row. The host refuses
// what can't be done.
struct Errand {
	const char* path;
	const char* fields;
	const char* query;
	std::int32_t GameData::*opens = &GameData::fbListActiveLevel; // open from the start

	void run(Client& client) const {
		if (!client.isOpen(opens)) return;
		const std::vector<std::string> names = engine::split(fields, " ");
		for (const auto& values : engine::Database::current().texts(query)) {
			Client::Fields form;
			for (std::size_t i = 0; i < names.size(); ++i) form.emplace(names[i], values[i]);
			client.ask(path, form);
		}
	}
};

constexpr Errand presents[] = {
	{"/sign/signIn.html", "", "select '' from User where not signedToday"},
	{"/activity/receiveLoginDayReward.html", "index", "select loginDays from User where loginDays <= 7"},
	{"/sign/receiveWeekSignReward.html", "id", "select id from UserWeekSignReward where finished and not received"},
	{"/sign/receiveMonthSignReward.html", "id", "select id from UserMonthSignReward where finished and not received"},
	{"/activity/zhiliao.html", "", "select ''"},
	{"/dailyTask/receiveAllReward.html", "", "select ''"},
	{"/achievement/receiveReward.html", "id", "select id from UserAchievement where status = 'COMPLETED'"},
	{"/activity/checkActivityOpen.html", "activityId",
		"select id from Activity where id not in (select activityId from UserActivityRecord)"},
	{"/activity/receiveActivityReward.html", "userActivityDetailsId activityId",
		"select id, activityId from UserActivityDetails where finished and not received"},
	{"/welfare/receiveReward.html", "userWelfareId", "select id from UserWelfare where not received"},
	{"/mail/receiveMailReward.html", "userMailId", "select id from UserMail where rewardId and status = 'NORMAL'"},
	{"/event/receiveReward.html", "userEventId",
		"select id from UserEvent where status = 'FINISHED' or status = 'CREATED' and type = 'CHAT'"},
	{"/pve/legendChapterPassReward.html", "legendChapterId rewardIndex", R"(
		select legendChapterId, 0 from UserLegendChapter, GameData where score >= chapterReward1Score and not reward1Received
		union
		select legendChapterId, 1 from UserLegendChapter, GameData where score >= chapterReward2Score and not reward2Received
		union
		select legendChapterId, 2 from UserLegendChapter, GameData where score >= chapterReward3Score and not reward3Received)"},
	{"/activity/receiveFirstRechargeReward.html", "",
		"select '' from User where rechargeCount and not receiveFirstRechargeReward"},
	{"/recruit/freeDraw.html", "marketType", "select marketType from CardsMarket", &GameData::recruitActiveLevel},
	{"/player/selectForeignAid.html", "ufbId", "select id from UserFootballer where foreignAid limit 1",
		&GameData::selectForeignAidLevel},
	{"/spall/synthetizeFootballer.html", "footballerId",
		"select footballerId from UserSpall, User where count + min(popu, popuLimitCount) >= synthetizeCount",
		&GameData::spallActiveLevel},
	{"/business/receiveConsortiumReward.html", "consortiumId",
		"select Consortium.id from Consortium, User where unlockBusinessLevel <= businessLevel order by 1 desc limit 1",
		&GameData::businessActiveLevel},
	{"/business/receiveConsortiumTaskReward.html", "id", "select id from UserConsortiumTask where status = 'COMPLETED'",
		&GameData::businessActiveLevel},
	{"/business/receiveConsortiumTask.html", "id", "select id from UserConsortiumTask where status = 'REFRESH'",
		&GameData::businessActiveLevel},
	{"/business/receiveAuction.html", "userAuctionId", "select id from AuctionDataView", &GameData::auctionActiveLevel},
	{"/ranking/receiveRankingReward.html", "", "select ''", &GameData::rankActiveLevel},
	{"/endless/receiveEndlessRankingReward.html", "", "select ''", &GameData::endlessActiveLevel},
	{"/arena/receiveArenaReward.html", "", "select ''", &GameData::arenaActiveLevel},
	{"/devilTrain/select4Train.html", "userFootballerId", R"(
		select him.id from UserFootballer him join FootballerCard card on card.id = footballerCardId
		where qualityType in ('RED', 'PURPLE', 'ORANGE') and him.id not in (select userFootballerId from UserDevilTrain)
		order by fightCapacity desc limit 1)",
		&GameData::devilTrainActiveLevel},
	{"/devilTrain/actionTrain.html", "userDevilTrainId", // a row for each gate
		"select UserDevilTrain.id from UserDevilTrain, DevilTrain where status = 'TRAINING'"},
	{"/devilTrain/giveUpContinueTrain.html", "userDevilTrainId",
		"select id from UserDevilTrain where status = 'FAILED'"},
	{"/devilTrain/tiwu.html", "userDevilTrainId", "select id from UserDevilTrain where status = 'WAIT_TIWU'"},
	{"/devilTrain/receiveTiwuReward.html", "userDevilTrainId",
		"select id from UserDevilTrain where status = 'TIWUING'"},
	{"/prop/useProp.html", "propId",
		"select propId from UserProp where count and type in ('LIHE', 'CONSORTIUM_EXCHANGE')"},
};

constexpr Errand purchases[] = {
	{"/train/awakeFootballer.html", "userFootballerId",
		"select id from UserFootballer where status = 'ACTIVATE' and level = maxLevel", &GameData::awakeActiveLevel},
	{"/equip/upgradeEquipment.html", "equips[0].equipmentId equips[0].equipmentLevel", R"(
		select worn.id, next.level from User, UserEquipment worn
		join EquipmentLevelAttribute next on next.equipId = worn.equipId and next.level = currentLevel + 1
		where footballerId and upgradeGold * 5 < gameCoin order by upgradeGold limit 8)",
		&GameData::equipActiveLevel},
	{"/skill/upgradeSkill.html", "userFootballerId skills[0].skillId skills[0].skillLevel", R"(
		select him.id, skillOneId, skillOneLevel + 1 as level from UserFootballer him
		join FootballerCard card on card.id = footballerCardId where status = 'ACTIVATE' and skillOneId
		union
		select him.id, skillTwoId, skillTwoLevel + 1 from UserFootballer him
		join FootballerCard card on card.id = footballerCardId where status = 'ACTIVATE' and skillTwoId
		order by level limit 6)",
		&GameData::skillActiveLevel},
	{"/pve/sweepTollgate.html", "tollgateId", R"(
		select legendTollgateId from User, UserLegendTollgate join LegendTollgate on LegendTollgate.id = legendTollgateId
		where canSweep and pvePower > 60 and (type = 'PVE_ELITE' and todayPlayTimes < 2 or type = 'PVE_NORMAL')
		order by type, legendTollgateId desc limit 3)"},
	{"/endless/sweepEndless.html", "sweepType", "select 'GOLD_SWEEP'", &GameData::endlessActiveLevel},
	{"/business/upgradeBusiness.html", "",
		"select '' from Business, User where Business.level = businessLevel and needCoin * 2 < gameCoin",
		&GameData::businessActiveLevel},
	{"/business/addFans.html", "spendId", "select 1 from User where gameCoin > 20000", &GameData::businessActiveLevel},
	{"/business/auction.html", "auctionLevel props[0].propId props[0].count",
		"select 3, propId, count from UserProp where type = 'GOLD' and count order by sellPrice * count desc limit 1",
		&GameData::auctionActiveLevel},
	{"/recruit/draw.html", "marketType times", "select 'SENIOR', 1", &GameData::recruitActiveLevel},
	{"/recruit/draw.html", "marketType times", "select 'PRIMARY', 10 from User where gameCoin > 200000",
		&GameData::recruitActiveLevel},
	{"/honorShop/buyHonorShopItem.html", "honorShopItemId count", "select 5, 1"}, // a silver chest
	{"/business/exchangeConsortiumReward.html", "consortiumId", R"(
		select Consortium.id from Consortium, User
		where unlockBusinessLevel <= businessLevel and exchangePrice <= gongxian order by 1 desc limit 1)",
		&GameData::businessActiveLevel},
	{"/activity/qiutanShop.html", "", "select ''", &GameData::qiutanActiveLevel},
	{"/activity/buyQiutanActivityReward.html", "id", R"(
		select offer.id from User, QiutanActivityReward offer join QiutanReward reward on reward.id = qiutanRewardId
		where not buyed and reward.soul <= User.soul order by reward.soul desc limit 1)",
		&GameData::qiutanActiveLevel},
};

// Opens an order at the store. Returns its number, or nothing if the article isn't for sale now.
std::string order(Client& client, const char* type, const char* id) {
	const bool opened = client.ask("/channel/payRequestKTUWP.html", {{"rechargeType", type}, {"rechargeId", id}});
	return opened ? client.message : "";
}

// Buys the season ticket first, and 60 cash on each day that it runs. A player who can't pay goes on saving.
void spendPocketMoney(Client& client) {
	const std::string ticket = order(client, "1", "1"), bought = ticket.empty() ? order(client, "0", "1") : ticket;
	if (client.ask("/channel/paid.html", {{"orderId", bought}, {"token", channelToken(bought)}}))
		client.ask("/channel/payCheck.html", {{"orderId", bought}});
}

} // namespace

void receivePresents(Client& client, double minutesToday) {
	spendPocketMoney(client);
	for (const Errand& present : presents) present.run(client);
	for (const auto& row : engine::Database::current().texts(
			 "select id from UserOnlineReward own where not received and "
			 "(select sum(target) from UserOnlineReward before where before.targetIndex <= own.targetIndex) <= ? "
			 "order by targetIndex",
			 {minutesToday}))
		client.ask("/onlineReward/receiveReward.html", {{"id", row[0]}});
}

void goShopping(Client& client) {
	for (const Errand& purchase : purchases) purchase.run(client);
}
