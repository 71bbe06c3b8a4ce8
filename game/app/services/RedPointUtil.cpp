#include "game/app/services/RedPointUtil.h"

#include "game/data/App.h"
#include "game/data/activity/ActivityDao.h"
#include "game/data/activity/UserActivityDetailsDao.h"
#include "game/data/activity/UserActivityRecordDao.h"
#include "game/data/bond/UserYuanfenStoneDao.h"
#include "game/data/club/AuctionDataViewDao.h"
#include "game/data/club/UserConsortiumTaskDao.h"
#include "game/data/config/GameDataDao.h"
#include "game/data/device/RedPointDao.h"
#include "game/data/event/UserEventDao.h"
#include "game/data/growth/UserDevilTrainDao.h"
#include "game/data/player/UserDao.h"
#include "game/data/shop/UserGrowthFundDetailDao.h"
#include "game/data/shop/UserPropDao.h"
#include "game/data/shop/UserWelfareDao.h"
#include "game/data/shop/WelfareConfigDao.h"
#include "game/data/social/UserNewsDao.h"
#include "game/data/squad/UserSpallDao.h"
#include "game/data/task/UserAchievementDao.h"
#include "game/data/task/UserDailyTaskRewardDao.h"
#include "game/data/task/UserMonthSignRewardDao.h"
#include "game/data/task/UserWeekSignRewardDao.h"
#include "game/data/time/DateUtil.h"
#include "game/data/time/GameTime.h"

#include <algorithm>

using engine::DateTime;

namespace {

bool hasLevel(std::int32_t GameData::*activeLevel) {
	const auto user = DaoManager::userDao->currentUser();
	const auto tunables = DaoManager::gameDataDao->getGameData();
	return user && tunables && user->level >= (*tunables).*activeLevel;
}

DateTime now() {
	return GameTime::instance().currentTime();
}

} // namespace

RedPoint RedPointUtil::fetchRedPoint() {
	return DaoManager::redPointDao->getRedPointCount().value_or(RedPoint());
}

bool RedPointUtil::showSevenDays(const User& user) {
	return user.isSomeLoginDaysRewardsFinishedButUnreceived();
}

bool RedPointUtil::showFirstRecharge(const User& user) {
	return !user.receiveFirstRechargeReward && user.rechargeCount > 0;
}

bool RedPointUtil::showSign(const User& user) {
	return !user.signedToday || DaoManager::userWeekSignRewardDao->hasFinishedButUnreceivedRecord() ||
		DaoManager::userMonthSignRewardDao->hasFinishedButUnreceivedRecord();
}

bool RedPointUtil::showTaskRedPoint() {
	return fetchRedPoint().task || showDailyTaskReward();
}

bool RedPointUtil::showWelcomeActivityRedPoint() {
	if (showZhiliao() || showUserEvent()) return true;
	for (const Activity& activity : DaoManager::activityDao->listAll())
		if (activity.typeName == "DAILY_RECHARGE" ? showActivityTabRedPoint4Daily(activity.id)
												  : showActivityTabRedPoint(activity.id))
			return true;
	return showActivityTabRedPoint4GrowthFund();
}

bool RedPointUtil::showPropRedPoint() {
	return !DaoManager::userPropDao->listRedPointProps().empty();
}

bool RedPointUtil::showRecruitRedPoint() {
	const auto user = DaoManager::userDao->currentUser();
	return user && (user->canPrimaryRecruit || user->canSeniorRecruit);
}

bool RedPointUtil::shwoSpallRedPoint() {
	return hasLevel(&GameData::spallActiveLevel) &&
		std::ranges::any_of(DaoManager::userSpallDao->listAll(), showSynthetizeSpallCellRedPoint);
}

bool RedPointUtil::showSynthetizeSpallCellRedPoint(const UserSpall& spall) {
	const auto user = DaoManager::userDao->currentUser();
	return user && spall.canSynthetize(user->popu);
}

bool RedPointUtil::showBusinessRedPoint() {
	return hasLevel(&GameData::businessActiveLevel) && (showConsortiumRedPoint() || showAuctionRedPoint());
}

bool RedPointUtil::showConsortiumRedPoint() {
	return showConsortiumRewardRedPoint() || showConsortiumSponsorRedPoint();
}

bool RedPointUtil::showConsortiumRewardRedPoint() {
	return DaoManager::userConsortiumTaskDao->hasFinishedTask();
}

bool RedPointUtil::showConsortiumSponsorRedPoint() {
	const auto user = DaoManager::userDao->currentUser();
	return user && !user->hasReceiveConsortiumReward;
}

bool RedPointUtil::showAuctionRedPoint() {
	return std::ranges::any_of(DaoManager::auctionDataViewDao->listAll(),
		[](const AuctionDataView& auction) { return auction.getLeftAuctionSecond() <= 0; });
}

bool RedPointUtil::showEquipmentRedPoint() {
	return hasLevel(&GameData::equipActiveLevel);
}

bool RedPointUtil::showDevilTrainRedPoint() {
	return std::ranges::any_of(DaoManager::userDevilTrainDao->listAll(),
		[](const UserDevilTrain& training) { return training.isCanReceive(); });
}

// Judges the first stone in the bag whose kind isn't in use yet: is there a free slot for it, or a worse stone?
bool RedPointUtil::showYuanfenRedPoint() {
	if (!hasLevel(&GameData::yuanfenActiveLevel)) return false;
	const auto spare = DaoManager::userYuanfenStoneDao->listAllNormal();
	const auto worn = DaoManager::userYuanfenStoneDao->listAllActive();
	const auto candidate = std::ranges::find_if(spare, [&](const UserYuanfenStoneView& stone) {
		return std::ranges::find(worn, stone.yuanfenStoneId, &UserYuanfenStoneView::yuanfenStoneId) == worn.end();
	});
	if (candidate == spare.end()) return false;
	if (worn.size() < 4) return true;
	return std::ranges::any_of(worn, [&](const UserYuanfenStoneView& stone) {
		const bool worse = stone.quality > candidate->quality; // 1 is the best
		return candidate->allOwned ? !stone.allOwned || worse : !stone.allOwned && worse;
	});
}

bool RedPointUtil::showEndlessRankRedPoint() {
	return App::sharedApp.showEndlessRankRedPoint;
}

bool RedPointUtil::showNewsRedPoint() {
	return DaoManager::userNewsDao->hasUnReadNews();
}

bool RedPointUtil::showZhiliao() {
	return App::sharedApp.canZhiliao;
}

bool RedPointUtil::showUserEvent() {
	return DaoManager::userEventDao->checkHasEventRedPoint();
}

bool RedPointUtil::showActivityTabRedPoint(std::int64_t activityId) {
	return !DaoManager::userActivityRecordDao->hasActivityRecord(activityId) ||
		DaoManager::userActivityDetailsDao->hasFinishedButUnreceivedRecord(activityId);
}

bool RedPointUtil::showActivityTabRedPoint4Daily(std::int64_t activityId) {
	const DateTime today = DateUtil::dayStart(now());
	return DaoManager::userActivityDetailsDao->getUserActivityDetails(activityId, true, false, today) ||
		!DaoManager::userActivityRecordDao->hasActivityRecord(activityId);
}

bool RedPointUtil::showActivityTabRedPoint4GrowthFund() {
	return App::sharedApp.growthFundEnabled && (showGrowthFundRedPoint() || showWelfareRedPoint());
}

bool RedPointUtil::showGrowthFundRedPoint() {
	const auto user = DaoManager::userDao->currentUser();
	return user && user->buyedFund &&
		std::ranges::any_of(DaoManager::userGrowthFundDetailDao->listAll(),
			[](const UserGrowthFundDetail& detail) { return detail.isCanReceiveStatus(); });
}

// Only those that the player's VIP level allows: a dot that never goes out is soon ignored.
bool RedPointUtil::showWelfareRedPoint() {
	const auto user = DaoManager::userDao->currentUser();
	return user && std::ranges::any_of(DaoManager::userWelfareDao->listAll(), [&](const UserWelfare& welfare) {
		const auto config = DaoManager::welfareConfigDao->getById(welfare.welfareId);
		return welfare.isCanReceiveStatus() && config && user->vipLevel >= config->vipLevel;
	});
}

bool RedPointUtil::showUserAchievementMainTypeRedPoint(std::int64_t mainTypeId) {
	return DaoManager::userAchievementDao->checkHasCompletedAchievementWithMainType(mainTypeId);
}

bool RedPointUtil::showDailyTaskReward() {
	const auto reward = DaoManager::userDailyTaskRewardDao->findReward();
	return reward && reward->hasFinishButNotReceived();
}
