#include "game/net/responses/GameDataLoad.h"

#include "engine/core/Log.h"
#include "engine/core/Numbers.h"
#include "game/data/config/GameDataVersionDao.h"
#include "game/data/database/DaoManager.h"
#include "game/data/growth/RollCostDao.h"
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

// The steps of one download belong together. One that could not be stored leaves a gap: then the version isn't noted
// either, and the next login loads everything again.
struct Download {
	bool begun = false; // the old tables were emptied
	bool complete = false;
} download;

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
			success = false; // so the tables are loaded in steps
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
		Writes writes;
		writes.load(data);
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
