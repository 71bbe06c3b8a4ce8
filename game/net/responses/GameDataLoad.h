#pragma once

#include "game/data/bond/YuanfenAttribute.h"
#include "game/data/bond/YuanfenConfig.h"
#include "game/data/bond/YuanfenFootballer.h"
#include "game/data/bond/YuanfenStone.h"
#include "game/data/campaign/EndlessSweepCost.h"
#include "game/data/campaign/EndlessTollgate.h"
#include "game/data/campaign/EndlessTriggerEvent.h"
#include "game/data/campaign/LegendChapter.h"
#include "game/data/campaign/LegendTollgate.h"
#include "game/data/campaign/PveTeamFootballer.h"
#include "game/data/club/Auction.h"
#include "game/data/club/Business.h"
#include "game/data/club/Consortium.h"
#include "game/data/club/ConsortiumReward.h"
#include "game/data/club/ConsortiumTask.h"
#include "game/data/club/FanActivitySpend.h"
#include "game/data/club/FanLevel.h"
#include "game/data/competition/BetConfig.h"
#include "game/data/competition/PvpReward.h"
#include "game/data/competition/RankGrade.h"
#include "game/data/config/GameData.h"
#include "game/data/config/Guide.h"
#include "game/data/config/GuideTab.h"
#include "game/data/config/LocaleMessage.h"
#include "game/data/config/Rule.h"
#include "game/data/equipment/Equipment.h"
#include "game/data/equipment/EquipmentLevelAttribute.h"
#include "game/data/event/Event.h"
#include "game/data/event/EventDetail4Buff.h"
#include "game/data/event/EventDetail4Buy.h"
#include "game/data/event/EventDetail4Chat.h"
#include "game/data/event/EventDetail4Exchange.h"
#include "game/data/event/EventDetail4Task.h"
#include "game/data/event/MainEvent.h"
#include "game/data/growth/DevilTrain.h"
#include "game/data/growth/ExperimentPrice.h"
#include "game/data/growth/RollConfig.h"
#include "game/data/growth/RollCost.h"
#include "game/data/growth/RollLevel.h"
#include "game/data/growth/RollLimit.h"
#include "game/data/growth/TrainEvent.h"
#include "game/data/player/TeamLevel.h"
#include "game/data/player/VipConfig.h"
#include "game/data/shop/BuyTimesCost.h"
#include "game/data/shop/CardsMarket.h"
#include "game/data/shop/CashShopItem.h"
#include "game/data/shop/FirstRechargeReward.h"
#include "game/data/shop/GrowthFund.h"
#include "game/data/shop/GrowthFundDetail.h"
#include "game/data/shop/HonorShopItem.h"
#include "game/data/shop/PeriodRechargeCard.h"
#include "game/data/shop/Prop.h"
#include "game/data/shop/QiutanReward.h"
#include "game/data/shop/Recharge.h"
#include "game/data/shop/WelfareConfig.h"
#include "game/data/squad/AwakeStuff.h"
#include "game/data/squad/FightCapacityAmend.h"
#include "game/data/squad/FightCapacityPositionRate.h"
#include "game/data/squad/FootballerCard.h"
#include "game/data/squad/FootballerSkill.h"
#include "game/data/squad/Formation.h"
#include "game/data/squad/LevelUpExp.h"
#include "game/data/squad/SkillLevelAttribute.h"
#include "game/data/squad/TollgateFootballerCard.h"
#include "game/data/task/Achievement.h"
#include "game/data/task/AchievementType.h"
#include "game/data/task/DailyTask.h"
#include "game/data/task/DailyTaskReward.h"
#include "game/data/task/SevenDayLogin.h"
#include "game/data/task/SignReward.h"
#include "game/net/TypedResponse.h"

#include <cstdint>
#include <optional>
#include <string>
#include <vector>

// The game's tables, as a script that creates them all or, if there is none, as records in numbered steps.

struct ExportGameDataResponse : TypedResponse<std::string> {
	static constexpr std::int32_t codeWithoutAnswer = CODE_FAILED_NOT_SHOW_TOAST_ON_CLIENT;

	// The answer isn't JSON but the script itself.
	static ExportGameDataResponse createResponse(const std::string& text);
	engine::Routine responseSuccess() override;
};

// A table that is not in this step is empty.
struct LoadGameInfoResponseData {
	std::int64_t gameDataVersion = 0; // of all the tables; 0 if this step doesn't say
	std::int64_t rewardVersion = 0;   // of the tables to be loaded next
	std::int64_t activityVersion = 0;
	std::int64_t currentStep = 0; // from 1
	std::int64_t totalStep = 0;
	std::optional<GameData> gameData;
	std::vector<LegendChapter> legendChapters;
	std::vector<LegendTollgate> legendTollgates;
	std::vector<LevelUpExp> levelUpExps;
	std::vector<FootballerCard> footballerCards;
	std::vector<Formation> formations;
	std::vector<PveTeamFootballer> pveTeamFootballers;
	std::vector<FootballerSkill> footballerSkills;
	std::vector<AwakeStuff> awakeStuffs;
	std::vector<TollgateFootballerCard> tollgateFootballerCards;
	std::vector<TeamLevel> teamLevels;
	std::vector<Prop> props;
	std::vector<EquipmentLevelAttribute> equipmentLevelAttributes;
	std::vector<SkillLevelAttribute> skillLevelAttributes;
	std::vector<PvpReward> pvpRewards;
	std::vector<EndlessTollgate> endlessTollgates;
	std::vector<EndlessTriggerEvent> endlessTriggerEvents;
	std::vector<QiutanReward> qiutanRewards;
	std::vector<Business> businessLevels;
	std::vector<TrainEvent> trainEvents;
	std::vector<FanActivitySpend> fanActivitySpends;
	std::vector<FanLevel> fanLevels;
	std::vector<Consortium> consortiums;
	std::vector<ConsortiumReward> consortiumRewards;
	std::vector<HonorShopItem> honorShopItems;
	std::vector<Auction> auctions;
	std::vector<Equipment> equipments;
	std::vector<RankGrade> rankGrades;
	std::vector<VipConfig> vipConfigs;
	std::vector<Recharge> recharges;
	std::vector<PeriodRechargeCard> periodRechargeCards;
	std::vector<CashShopItem> cashShopItems;
	std::vector<BuyTimesCost> buyTimesCosts;
	std::vector<ConsortiumTask> consortiumTasks;
	std::vector<AchievementType> achievementTypes;
	std::vector<Achievement> achievements;
	std::vector<EndlessSweepCost> endlessSweepCosts;
	std::vector<Rule> rules;
	std::vector<FightCapacityPositionRate> fightCapacityPositionRates;
	std::optional<FirstRechargeReward> firstRechargeReward;
	std::vector<SevenDayLogin> sevenDayLogins;
	std::vector<SignReward> signRewards;
	std::vector<DailyTask> dailyTasks;
	std::vector<DailyTaskReward> dailyTaskRewards;
	std::vector<GuideTab> guideTabs;
	std::vector<Guide> guides;
	std::vector<FightCapacityAmend> fightCapacityAmends;
	std::vector<DevilTrain> devilTrains;
	std::vector<CardsMarket> cardsMarkets;
	std::vector<ExperimentPrice> experimentPrices;
	std::vector<GrowthFundDetail> growthFundDetails;
	std::vector<WelfareConfig> welfareConfigs;
	std::optional<GrowthFund> growthFund;
	std::vector<YuanfenAttribute> yuanfenAttributes;
	std::vector<YuanfenStone> yuanfenStones;
	std::vector<YuanfenFootballer> yuanfenFootballers;
	std::vector<YuanfenConfig> yuanfenConfigs;
	std::vector<Event> events;
	std::vector<EventDetail4Chat> eventDetail4Chats;
	std::vector<EventDetail4Buy> eventDetail4Buys;
	std::vector<EventDetail4Exchange> eventDetail4Exchanges;
	std::vector<EventDetail4Task> eventDetail4Tasks;
	std::vector<MainEvent> mainEvents;
	std::vector<EventDetail4Buff> eventDetail4Buffs;
	std::vector<RollConfig> rollConfig;
	std::vector<RollCost> rollCost;
	std::vector<RollLimit> rollLimit;
	std::vector<RollLevel> rollLevel;
	std::vector<BetConfig> betConfig;
	std::vector<LocaleMessage> localeMessages;
	FIELDS_APART(LoadGameInfoResponseData)
};
struct LoadGameInfoResponse : TypedResponse<LoadGameInfoResponseData> {
	bool isDataComplete() const { return data.currentStep == data.totalStep; }
	engine::Routine responseSuccess() override;
};
