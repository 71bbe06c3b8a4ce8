create table AuctionDataView as select 1 id, 1 auctionLevel, '2030-03-04 12:00:00' endTimeString
create table ConsortiumEverydayReward as select 1 id, 1 consortiumCount, 1 consortiumRewardId
create table IllustratedHandbook as select 1 id, 1 footballerCardId
create table QiutanActivityReward as select 1 id, 1 qiutanActivityId, 1 qiutanRewardId, 1 buyed
create table User as select 1 id, 1 gameCoin, 1 cashCoin, 1 spirit, 1 soul, 1 gongxian, 1 will, 1 popu, 1 exp, 1 level, 1 version, 1 pvePower, 1 pvpPower, '2030-03-04 12:00:00' teamName, '2030-03-04 12:00:00' icon, '2030-03-04 12:00:00' iconBg, 1 formationId, 1 packageSize, 1 extraPackageSizeBuyTimes, 1 canPrimaryRecruit, 1 canMiddleRecruit, 1 canSeniorRecruit, 1 increasePvePowerTime, 1 increasePvpPowerTime, 1 nextPrimarySecond, 1 nextMiddleSecond, 1 nextSeniorSecond, 1 todayTrainedCount, 1 todayBuyTrainCount, 1 totalFightCapacity, 1 honorPoint, 1 businessLevel, 1 fanActivityCountToday, 1 fanLevel, 1 fanExp, 1 hasReceiveConsortiumReward, 1 rechargeCount, 1 vipLevel, 1 synthetizeValue, 1 friendUpdate, 1 receiveFirstRechargeReward, 1 loginDays, '2030-03-04 12:00:00' loginRewardReceive, '2030-03-04 12:00:00' platform, 1 signedToday, 1 todayConsortiumTaskBuyTimes, 1 todayRefreshQiutanTimes, 1 singleSeniorRecruitTimes, 1 todayDevilTrainCount, 1 todayTiwuCount, 1 todayDevilTrainContinueCount, 1 todayBuyTiwuCount, 1 buyedFund, 1 piantou
create table UserAchievement as select 1 id, 1 achievementId, 1 finished, '2030-03-04 12:00:00' status
create table UserActivityDetails as select 1 id, 1 activityId, 1 activityDetailsId, 1 rewardId, 1 finished, 1 received, 1 target, 1 currentProgress, '2030-03-04 12:00:00' finishDateTime
create table UserActivityDetails4Daily as select 1 id, 1 activityId, '2030-03-04 12:00:00' dateStr, 1 amount
create table UserActivityDetails4Equipment as select 1 activityId, '2030-03-04 12:00:00' signInfo
create table UserActivityRecord as select 1 activityId
create table UserArenaRecord as select 1 id, 1 challengeUserId, 1 opponentUserId, '2030-03-04 12:00:00' challengeName, 1 challengeLevel, 1 challengeScore, 1 opponentScore, 1 challengeBeforeIntegral, 1 challengeAfterIntegral, 1 opponentBeforeIntegral, 1 opponentAfterIntegral, '2030-03-04 12:00:00' status, 1 newRecord, '2030-03-04 12:00:00' createTimeFormate, 1 challengeBeforeRank, 1 challengeAfterRank, '2030-03-04 12:00:00' type
create table UserBetRecord as select 1 id, 1 userId, 1 leagueId, '2030-03-04 12:00:00' phase, 1 subGroup, 1 targetUserId, '2030-03-04 12:00:00' betType, 1 betAmount, '2030-03-04 12:00:00' createTimeFormated
create table UserBuff as select 1 id, '2030-03-04 12:00:00' type, '2030-03-04 12:00:00' source, 1 userFootballerId, 1.5 effect, 1 buffCount, 1 useCount, '2030-03-04 12:00:00' beginDateTime, '2030-03-04 12:00:00' endDateTime, 1 linkId
create table UserCashShopItem as select 1 id, 1 cashShopItemId, 1 todayAmount, 1 totalAmount
create table UserConsortiumTask as select 1 id, 1 consortiumTaskId, 1 linkId, 1 taskFinished, 1 [index], '2030-03-04 12:00:00' status
create table UserDailyTaskReward as select 1 id, 1 userId, 1 dateNum, 1 rewardIndex1, 1 rewardIndex2, 1 rewardIndex3, 1 rewardIndex4, 1 rewardIndex5, 1 rewardIndex6, 1 rewardIndex7, 1 rewardIndex8, 1 rewardIndex9, 1 rewardIndex10, 1 rewardIndex11
create table UserDevilTrain as select 1 id, 1 userFootballerId, 1 footballerId, '2030-03-04 12:00:00' status, 1 currentIndex, 1 dateNum, 1 filterCount, '2030-03-04 12:00:00' filterString, '2030-03-04 12:00:00' tiwuEndTimeString
create table UserEquipment as select 1 id, 1 userId, 1 equipId, 1 footballerId, '2030-03-04 12:00:00' name, '2030-03-04 12:00:00' qualityType, '2030-03-04 12:00:00' equipType, '2030-03-04 12:00:00' status, 1 maxLevel, 1 currentLevel, 1 physicalPower, 1 strength, 1 defense, 1 agility, 1 technique, 1 fighting, 1 sellPrice
create table UserEvent as select 1 id, 1 eventId, '2030-03-04 12:00:00' type, '2030-03-04 12:00:00' status, 1 targetCount, 1 currentCount, '2030-03-04 12:00:00' expireDateTime
create table UserFootballer as select 1 id, 1 userId, 1 footballerCardId, 1 maxLevel, 1 level, 1 levelExp, 1 totalExp, 1 evolveTimes, '2030-03-04 12:00:00' status, 1 lockStatus, 1 teamIndex, 1 currentAgility, 1 currentStrength, 1 currentTechnique, 1 currentDefense, 1 currentFighting, 1 currentPhysicalPower, 1 fightCapacity, 1 currentTrainPoint, 1 equipUniformId, 1 equipShoeId, 1 equipAccessoryId, 1 skillOneLevel, 1 skillTwoLevel, 1 additionalTrainPoint, 1 foreignAid, 1 equipAgility, 1 equipStrength, 1 equipTechnique, 1 equipDefense, 1 equipFighting, 1 equipPhysicalPower
create table UserFormation as select 1 userId, 1 formationId
create table UserGrowthFundDetail as select 1 id, 1 growthFundDetailId, 1 target, 1 received
create table UserLeagueRecord as select 1 id, 1 leagueId, '2030-03-04 12:00:00' phase, 1 challengeUserId, 1 opponentUserId, 1 challengeScore, 1 opponentScore
create table UserLegendChapter as select 1 legendChapterId, 1 score, 1 reward1Received, 1 reward2Received, 1 reward3Received
create table UserLegendTollgate as select 1 legendTollgateId, 1 score, 1 starLevel, 1 canSweep, 1 todayPlayTimes, 1 todayBuyedTimes, 1 enabled
create table UserMail as select 1 id, 1 userId, 1 mailId, '2030-03-04 12:00:00' sender, '2030-03-04 12:00:00' status, '2030-03-04 12:00:00' mailTitle, '2030-03-04 12:00:00' mailContent, 1 rewardId, '2030-03-04 12:00:00' createTimeFormate, '2030-03-04 12:00:00' reserveTimeFormate, '2030-03-04 12:00:00' readOrReceiveTimeFormate, 1 giftMail
create table UserMonthSignReward as select 1 id, 1 target, 1 finished, 1 received, 1 rewardId
create table UserOnlineReward as select 1 id, 1 targetIndex, 1 target, 1 rewardId, 1 finished, 1 received
create table UserProp as select 1 id, 1 userId, 1 propId, 1 count, '2030-03-04 12:00:00' name, '2030-03-04 12:00:00' des, 1 sellPrice, 1 showInPropList, '2030-03-04 12:00:00' type, 1 canUse, 1 useLevel
create table UserRankRecord as select 1 id, 1 challengeUserId, 1 opponentUserId, '2030-03-04 12:00:00' challengeName, 1 challengeLevel, 1 challengeScore, 1 opponentScore, 1 challengeBeforeGrade, 1 challengeAfterGrade, 1 opponentBeforeGrade, 1 opponentAfterGrade, 1 newRecord, '2030-03-04 12:00:00' createTimeFormate, 1 challengeBeforeIntegral, 1 challengeAfterIntegral, '2030-03-04 12:00:00' type, '2030-03-04 12:00:00' status
create table UserRoll as select 1 id, 1 userFootballerId, 1 agility, 1 strength, 1 technique, 1 defense, 1 fighting, 1 physicalPower, 1 agilityLevel, 1 strengthLevel, 1 techniqueLevel, 1 defenseLevel, 1 fightingLevel, 1 physicalPowerLevel
create table UserSpall as select 1 id, 1 footballerId, 1 count, 1 fameExp, 1 synthetizeCount, 1 popuLimitCount
create table UserTutorial as select 1 id, 1 userId, 1 tutorialType, 1 mainType, 1 finished
create table UserVipRecord as select 1 id, 1 vipLevel, 1 buyReward
create table UserWeekSignReward as select 1 id, 1 target, 1 finished, 1 received, 1 rewardId
create table UserWelfare as select 1 id, 1 welfareId, 1 rewardId, 1 received
create table UserYuanfenStone as select 1 id, 1 yuanfenStoneId, '2030-03-04 12:00:00' status, 1 activeIndex
