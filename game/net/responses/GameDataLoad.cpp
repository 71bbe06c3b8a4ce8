#include "game/net/responses/GameDataLoad.h"

#include "engine/core/Log.h"
#include "engine/core/Numbers.h"
#include "game/data/bond/YuanfenAttributeDao.h"
#include "game/data/bond/YuanfenConfigDao.h"
#include "game/data/bond/YuanfenFootballerDao.h"
#include "game/data/bond/YuanfenStoneDao.h"
#include "game/data/campaign/EndlessSweepCostDao.h"
#include "game/data/campaign/EndlessTollgateDao.h"
#include "game/data/campaign/EndlessTriggerEventDao.h"
#include "game/data/campaign/LegendChapterDao.h"
#include "game/data/campaign/LegendTollgateDao.h"
#include "game/data/campaign/PveTeamFootballerDao.h"
#include "game/data/club/AuctionDao.h"
#include "game/data/club/BusinessDao.h"
#include "game/data/club/ConsortiumDao.h"
#include "game/data/club/ConsortiumRewardDao.h"
#include "game/data/club/ConsortiumTaskDao.h"
#include "game/data/club/FanActivitySpendDao.h"
#include "game/data/club/FanLevelDao.h"
#include "game/data/competition/BetConfigDao.h"
#include "game/data/competition/PvpRewardDao.h"
#include "game/data/competition/RankGradeDao.h"
#include "game/data/config/GameDataDao.h"
#include "game/data/config/GameDataVersionDao.h"
#include "game/data/config/GuideDao.h"
#include "game/data/config/GuideTabDao.h"
#include "game/data/config/LocaleMessageDao.h"
#include "game/data/config/RuleDao.h"
#include "game/data/database/DaoManager.h"
#include "game/data/equipment/EquipmentDao.h"
#include "game/data/equipment/EquipmentLevelAttributeDao.h"
#include "game/data/event/EventDao.h"
#include "game/data/event/EventDetail4BuffDao.h"
#include "game/data/event/EventDetail4BuyDao.h"
#include "game/data/event/EventDetail4ChatDao.h"
#include "game/data/event/EventDetail4ExchangeDao.h"
#include "game/data/event/EventDetail4TaskDao.h"
#include "game/data/event/MainEventDao.h"
#include "game/data/growth/DevilTrainDao.h"
#include "game/data/growth/ExperimentPriceDao.h"
#include "game/data/growth/RollConfigDao.h"
#include "game/data/growth/RollCostDao.h"
#include "game/data/growth/RollLevelDao.h"
#include "game/data/growth/RollLimitDao.h"
#include "game/data/growth/TrainEventDao.h"
#include "game/data/player/TeamLevelDao.h"
#include "game/data/player/VipConfigDao.h"
#include "game/data/shop/BuyTimesCostDao.h"
#include "game/data/shop/CardsMarketDao.h"
#include "game/data/shop/CashShopItemDao.h"
#include "game/data/shop/FirstRechargeRewardDao.h"
#include "game/data/shop/GrowthFundDao.h"
#include "game/data/shop/GrowthFundDetailDao.h"
#include "game/data/shop/HonorShopItemDao.h"
#include "game/data/shop/PeriodRechargeCardDao.h"
#include "game/data/shop/PropDao.h"
#include "game/data/shop/QiutanRewardDao.h"
#include "game/data/shop/RechargeDao.h"
#include "game/data/shop/WelfareConfigDao.h"
#include "game/data/squad/AwakeStuffDao.h"
#include "game/data/squad/FightCapacityAmendDao.h"
#include "game/data/squad/FightCapacityPositionRateDao.h"
#include "game/data/squad/FootballerCardDao.h"
#include "game/data/squad/FootballerSkillDao.h"
#include "game/data/squad/FormationDao.h"
#include "game/data/squad/LevelUpExpDao.h"
#include "game/data/squad/SkillLevelAttributeDao.h"
#include "game/data/squad/TollgateFootballerCardDao.h"
#include "game/data/task/AchievementDao.h"
#include "game/data/task/AchievementTypeDao.h"
#include "game/data/task/DailyTaskDao.h"
#include "game/data/task/DailyTaskRewardDao.h"
#include "game/data/task/SevenDayLoginDao.h"
#include "game/data/task/SignRewardDao.h"
#include "game/net/RequestController.h"
#include "game/net/Writes.h"

FIELDS_OF(LoadGameInfoResponseData, gameDataVersion, rewardVersion, activityVersion, currentStep, totalStep, gameData,
	legendChapters, legendTollgates, levelUpExps, footballerCards, formations, pveTeamFootballers, footballerSkills,
	awakeStuffs, tollgateFootballerCards, teamLevels, props, equipmentLevelAttributes, skillLevelAttributes, pvpRewards,
	endlessTollgates, endlessTriggerEvents, qiutanRewards, businessLevels, trainEvents, fanActivitySpends, fanLevels,
	consortiums, consortiumRewards, honorShopItems, auctions, equipments, rankGrades, vipConfigs, recharges,
	periodRechargeCards, cashShopItems, buyTimesCosts, consortiumTasks, achievementTypes, achievements,
	endlessSweepCosts, rules, fightCapacityPositionRates, firstRechargeReward, sevenDayLogins, signRewards, dailyTasks,
	dailyTaskRewards, guideTabs, guides, fightCapacityAmends, devilTrains, cardsMarkets, experimentPrices,
	growthFundDetails, welfareConfigs, growthFund, yuanfenAttributes, yuanfenStones, yuanfenFootballers, yuanfenConfigs,
	events, eventDetail4Chats, eventDetail4Buys, eventDetail4Exchanges, eventDetail4Tasks, mainEvents,
	eventDetail4Buffs, rollConfig, rollCost, rollLimit, rollLevel, betConfig, localeMessages)

using engine::nextFrame;
using engine::Routine;

namespace {

// The steps of one download belong together. One that could not be stored leaves a gap: then the version is not noted
// either, and the next login loads all again.
struct Download {
	bool begun = false; // the old tables have made room
	bool complete = false;
} download;

Writes writesOf(const LoadGameInfoResponseData& data) {
	Writes writes;
	writes.insert(DaoManager::legendChapterDao, data.legendChapters);
	writes.insert(DaoManager::legendTollgateDao, data.legendTollgates);
	writes.insert(DaoManager::levelUpExpDao, data.levelUpExps);
	writes.insert(DaoManager::footballerCardDao, data.footballerCards);
	writes.insert(DaoManager::formationDao, data.formations);
	writes.insert(DaoManager::pveTeamFootballerDao, data.pveTeamFootballers);
	writes.insert(DaoManager::footballerSkillDao, data.footballerSkills);
	writes.insert(DaoManager::awakeStuffDao, data.awakeStuffs);
	writes.insert(DaoManager::tollgateFootballerCardDao, data.tollgateFootballerCards);
	writes.insert(DaoManager::teamLevelDao, data.teamLevels);
	writes.insert(DaoManager::gameDataDao, data.gameData);
	writes.insert(DaoManager::propDao, data.props);
	writes.insert(DaoManager::equipmentLevelAttributeDao, data.equipmentLevelAttributes);
	writes.insert(DaoManager::skillLevelAttributeDao, data.skillLevelAttributes);
	writes.insert(DaoManager::pvpRewardDao, data.pvpRewards);
	writes.insert(DaoManager::endlessTollgateDao, data.endlessTollgates);
	writes.insert(DaoManager::endlessTriggerEventDao, data.endlessTriggerEvents);
	writes.insert(DaoManager::qiutanRewardDao, data.qiutanRewards);
	writes.insert(DaoManager::businessDao, data.businessLevels);
	writes.insert(DaoManager::trainEventDao, data.trainEvents);
	writes.insert(DaoManager::fanActivitySpendDao, data.fanActivitySpends);
	writes.insert(DaoManager::fanLevelDao, data.fanLevels);
	writes.insert(DaoManager::consortiumDao, data.consortiums);
	writes.insert(DaoManager::consortiumRewardDao, data.consortiumRewards);
	writes.insert(DaoManager::honorShopItemDao, data.honorShopItems);
	writes.insert(DaoManager::auctionDao, data.auctions);
	writes.insert(DaoManager::equipmentDao, data.equipments);
	writes.insert(DaoManager::rankGradeDao, data.rankGrades);
	writes.insert(DaoManager::vipConfigDao, data.vipConfigs);
	writes.insert(DaoManager::rechargeDao, data.recharges);
	writes.insert(DaoManager::periodRechargeCardDao, data.periodRechargeCards);
	writes.insert(DaoManager::cashShopItemDao, data.cashShopItems);
	writes.insert(DaoManager::buyTimesCostDao, data.buyTimesCosts);
	writes.insert(DaoManager::consortiumTaskDao, data.consortiumTasks);
	writes.insert(DaoManager::achievementTypeDao, data.achievementTypes);
	writes.insert(DaoManager::achievementDao, data.achievements);
	writes.insert(DaoManager::endlessSweepCostDao, data.endlessSweepCosts);
	writes.insert(DaoManager::ruleDao, data.rules);
	writes.insert(DaoManager::fightCapacityPositionRateDao, data.fightCapacityPositionRates);
	writes.insert(DaoManager::firstRechargeRewardDao, data.firstRechargeReward);
	writes.insert(DaoManager::sevenDayLoginDao, data.sevenDayLogins);
	writes.insert(DaoManager::signRewardDao, data.signRewards);
	writes.insert(DaoManager::dailyTaskDao, data.dailyTasks);
	writes.insert(DaoManager::dailyTaskRewardDao, data.dailyTaskRewards);
	writes.insert(DaoManager::guideTabDao, data.guideTabs);
	writes.insert(DaoManager::guideDao, data.guides);
	writes.insert(DaoManager::fightCapacityAmendDao, data.fightCapacityAmends);
	writes.insert(DaoManager::devilTrainDao, data.devilTrains);
	writes.insert(DaoManager::cardsMarketDao, data.cardsMarkets);
	writes.insert(DaoManager::experimentPriceDao, data.experimentPrices);
	writes.insert(DaoManager::growthFundDetailDao, data.growthFundDetails);
	writes.insert(DaoManager::welfareConfigDao, data.welfareConfigs);
	writes.insert(DaoManager::growthFundDao, data.growthFund);
	writes.insert(DaoManager::yuanfenAttributeDao, data.yuanfenAttributes);
	writes.insert(DaoManager::yuanfenStoneDao, data.yuanfenStones);
	writes.insert(DaoManager::yuanfenFootballerDao, data.yuanfenFootballers);
	writes.insert(DaoManager::yuanfenConfigDao, data.yuanfenConfigs);
	writes.insert(DaoManager::eventDao, data.events);
	writes.insert(DaoManager::eventDetail4ChatDao, data.eventDetail4Chats);
	writes.insert(DaoManager::eventDetail4BuyDao, data.eventDetail4Buys);
	writes.insert(DaoManager::eventDetail4ExchangeDao, data.eventDetail4Exchanges);
	writes.insert(DaoManager::eventDetail4TaskDao, data.eventDetail4Tasks);
	writes.insert(DaoManager::mainEventDao, data.mainEvents);
	writes.insert(DaoManager::eventDetail4BuffDao, data.eventDetail4Buffs);
	writes.insert(DaoManager::rollConfigDao, data.rollConfig);
	writes.insert(DaoManager::rollCostDao, data.rollCost);
	writes.insert(DaoManager::rollLevelDao, data.rollLevel);
	writes.insert(DaoManager::rollLimitDao, data.rollLimit);
	writes.insert(DaoManager::betConfigDao, data.betConfig);
	writes.insert(DaoManager::localeMessageDao, data.localeMessages);
	return writes;
}

} // namespace

ExportGameDataResponse ExportGameDataResponse::createResponse(const std::string& text) {
	ExportGameDataResponse answer;
	answer.success = text.starts_with("PRAGMA");
	answer.code = answer.success ? CODE_SUCCESS : CODE_FAILED_NOT_SHOW_TOAST_ON_CLIENT;
	if (answer.success) answer.data = text;
	return answer;
}

Routine ExportGameDataResponse::responseSuccess() {
	co_await openTransaction();
	if (openTransactionSuccess) {
		commit(); // the import has a transaction of its own
		try {
			DaoManager::importGameData(data);
			RequestController::current().gameTablesChanged();
		} catch (const std::exception& error) {
			engine::logError(std::string("the script of the game's tables is not sound: ") + error.what());
			success = false; // and the tables are loaded in steps
			code = CODE_FAILED_NOT_SHOW_TOAST_ON_CLIENT;
		}
	}
	co_await nextFrame();
}

Routine LoadGameInfoResponse::responseSuccess() {
	const bool isFirst = data.currentStep == 1;
	if (isFirst) download = {};

	co_await openTransaction();
	if (!openTransactionSuccess) {
		download.complete = false;
		RequestController::current().gameTablesChanged();
		co_await nextFrame();
		co_return;
	}
	if (isFirst) {
		DaoManager::clearGameData();
		co_await nextFrame();
	}
	if (isFirst || download.begun) {
		const Writes writes = writesOf(data);
		co_await writes.run();
	}
	for (const RollCost& cost : DaoManager::rollCostDao->rows())
		engine::logInfo(cost.cardQuality + " = " + engine::toText(cost.conditionLv1));

	if (isFirst) download = {.begun = true, .complete = true};
	if (data.gameDataVersion >= 1 && download.complete) {
		GameDataVersion version;
		version.dataVersion = data.gameDataVersion; // rewards and activities are yet to be loaded
		DaoManager::gameDataVersionDao->insert(version);
		co_await nextFrame();
	}
	commit();
	RequestController::current().gameTablesChanged();
	co_await nextFrame();
}
