#pragma once

#include <cstdint>
#include <string>

class AccountDao;
class AchievementDao;
class AchievementTypeDao;
class ActivityDao;
class ActivityDetails4LeadDao;
class ActivityDetails4VipDiscountDao;
class ActivityDetailsDao;
class ApplePaymentDao;
class AuctionDao;
class AuctionDataViewDao;
class AwakeStuffDao;
class BetConfigDao;
class BusinessDao;
class BuyTimesCostDao;
class CardsMarketDao;
class CashShopItemDao;
class ChapterRecordDao;
class CodeRewardDetailDao;
class ConsortiumDao;
class ConsortiumEverydayRewardDao;
class ConsortiumRewardDao;
class ConsortiumTaskDao;
class DailyTaskDao;
class DailyTaskRewardDao;
class DbLockDao;
class DevilTrainDao;
class EndlessSweepCostDao;
class EndlessTollgateDao;
class EndlessTriggerEventDao;
class EquipmentDao;
class EquipmentLevelAttributeDao;
class EventDao;
class EventDetail4BuffDao;
class EventDetail4BuyDao;
class EventDetail4ChatDao;
class EventDetail4ExchangeDao;
class EventDetail4TaskDao;
class ExperimentPriceDao;
class FanActivitySpendDao;
class FanLevelDao;
class FightCapacityAmendDao;
class FightCapacityPositionRateDao;
class FirstRechargeRewardDao;
class FootballerCardDao;
class FootballerSkillDao;
class FormationDao;
class GameDataDao;
class GameDataVersionDao;
class GrowthFundDao;
class GrowthFundDetailDao;
class GuideDao;
class GuideTabDao;
class HonorShopItemDao;
class IllustratedHandbookDao;
class LeagueDao;
class LeaguePhaseRewardDao;
class LegendChapterDao;
class LegendTollgateDao;
class LevelUpExpDao;
class LocaleMessageDao;
class MainEventDao;
class NewsDao;
class PeriodRechargeCardDao;
class PropDao;
class PveTeamFootballerDao;
class PvpRewardDao;
class QiutanActivityRewardDao;
class QiutanRewardDao;
class RankGradeDao;
class RechargeDao;
class RedPointDao;
class RewardDao;
class RewardDetailDao;
class RewardDetailsRandomDao;
class RollConfigDao;
class RollCostDao;
class RollLevelDao;
class RollLimitDao;
class RuleDao;
class SevenDayLoginDao;
class SignRewardDao;
class SkillLevelAttributeDao;
class TDGADailyTaskDao;
class TeamLevelDao;
class TollgateFootballerCardDao;
class TrainEventDao;
class UserAchievementDao;
class UserActivityDetails4DailyDao;
class UserActivityDetails4EquipmentDao;
class UserActivityDetailsDao;
class UserActivityRecordDao;
class UserArenaRecordDao;
class UserBetRecordDao;
class UserBuffDao;
class UserCashShopItemDao;
class UserConsortiumTaskDao;
class UserDailyTaskRewardDao;
class UserDao;
class UserDevilTrainDao;
class UserEquipmentDao;
class UserEventDao;
class UserFootballerDao;
class UserFormationDao;
class UserGrowthFundDetailDao;
class UserLeagueRecordDao;
class UserLegendChapterDao;
class UserLegendTollgateDao;
class UserMailDao;
class UserMonthSignRewardDao;
class UserNewsDao;
class UserOnlineRewardDao;
class UserPropDao;
class UserRankRecordDao;
class UserRollDao;
class UserSpallDao;
class UserTutorialDao;
class UserVipRecordDao;
class UserWeekSignRewardDao;
class UserWelfareDao;
class UserYuanfenStoneDao;
class VHSettingDao;
class VipConfigDao;
class WelfareConfigDao;
class YuanfenAttributeDao;
class YuanfenConfigDao;
class YuanfenFootballerDao;
class YuanfenStoneDao;

// The game's front to its local database: one access object for each table, all working on the thread's current
// database. Each is defined in its own file, which has to be included to use it:
//     #include "game/data/player/UserDao.h"
//     DaoManager::userDao->currentUser()
class DaoManager {
public:
	static std::string dbFile();
	// Opens the database and makes sure that everything the game relies on is in it: other tables than those that came
	// with the game last time are taken over, and what can't be read any more is dropped. False where the player's data
	// was among that; the next login loads it again.
	static bool initDao();
	// Makes all tables anew from a script and keeps what only this device knows. If anything is wrong with the script,
	// everything stays as it was and the error reaches the caller.
	static void importGameData(const std::string& data);
	static bool isTableExists(const std::string& tableName);

	// Each empties the tables that one of the server's loads fills.
	static void clearGameData();
	static void clearRewardData();
	static void clearActivityData();
	static void clearNewsData();
	static void clearUserData();

	// A change that the server sent is applied over several frames in one transaction, which everything else that
	// happens meanwhile takes part in. A row of the database tells that one is open, so that a second one waits.
	static bool beginTransaction(); // false while another is open
	static void commit();
	static void lockDb();
	static void unlockDb(); // commits what is open

	static AccountDao* const accountDao;
	static DbLockDao* const dbLockDao;
	static VHSettingDao* const vhSettingDao;
	static UserFootballerDao* const userFootballerDao;
	static FootballerCardDao* const footballerCardDao;
	static LevelUpExpDao* const levelUpExpDao;
	static UserDao* const userDao;
	static GameDataVersionDao* const gameDataVersionDao;
	static LegendChapterDao* const legendChapterDao;
	static LegendTollgateDao* const legendTollgateDao;
	static UserLegendTollgateDao* const userLegendTollgateDao;
	static UserLegendChapterDao* const userLegendChapterDao;
	static FormationDao* const formationDao;
	static PveTeamFootballerDao* const pveTeamFootballerDao;
	static FootballerSkillDao* const footballerSkillDao;
	static UserFormationDao* const userFormationDao;
	static AwakeStuffDao* const awakeStuffDao;
	static UserSpallDao* const userSpallDao;
	static TollgateFootballerCardDao* const tollgateFootballerCardDao;
	static TeamLevelDao* const teamLevelDao;
	static RewardDao* const rewardDao;
	static RewardDetailDao* const rewardDetailDao;
	static GameDataDao* const gameDataDao;
	static PropDao* const propDao;
	static UserPropDao* const userPropDao;
	static UserEquipmentDao* const userEquipmentDao;
	static EquipmentLevelAttributeDao* const equipmentLevelAttributeDao;
	static SkillLevelAttributeDao* const skillLevelAttributeDao;
	static PvpRewardDao* const pvpRewardDao;
	static UserRankRecordDao* const userRankRecordDao;
	static UserArenaRecordDao* const userArenaRecordDao;
	static EndlessTollgateDao* const endlessTollgateDao;
	static EndlessTriggerEventDao* const endlessTriggerEventDao;
	static BusinessDao* const businessDao;
	static QiutanRewardDao* const qiutanRewardDao;
	static QiutanActivityRewardDao* const qiutanActivityRewardDao;
	static TrainEventDao* const trainEventDao;
	static FanActivitySpendDao* const fanActivitySpendDao;
	static FanLevelDao* const fanLevelDao;
	static ConsortiumDao* const consortiumDao;
	static ConsortiumRewardDao* const consortiumRewardDao;
	static ConsortiumEverydayRewardDao* const consortiumEverydayRewardDao;
	static HonorShopItemDao* const honorShopItemDao;
	static AuctionDao* const auctionDao;
	static EquipmentDao* const equipmentDao;
	static RankGradeDao* const rankGradeDao;
	static CashShopItemDao* const cashShopItemDao;
	static VipConfigDao* const vipConfigDao;
	static RechargeDao* const rechargeDao;
	static PeriodRechargeCardDao* const periodRechargeCardDao;
	static UserVipRecordDao* const userVipRecordDao;
	static BuyTimesCostDao* const buyTimesCostDao;
	static IllustratedHandbookDao* const illustratedHandbookDao;
	static UserMailDao* const userMailDao;
	static ConsortiumTaskDao* const consortiumTaskDao;
	static UserConsortiumTaskDao* const userConsortiumTaskDao;
	static AchievementTypeDao* const achievementTypeDao;
	static AchievementDao* const achievementDao;
	static UserAchievementDao* const userAchievementDao;
	static UserTutorialDao* const userTutorialDao;
	static EndlessSweepCostDao* const endlessSweepCostDao;
	static RuleDao* const ruleDao;
	static FightCapacityPositionRateDao* const fightCapacityPositionRateDao;
	static RedPointDao* const redPointDao;
	static UserActivityDetailsDao* const userActivityDetailsDao;
	static FirstRechargeRewardDao* const firstRechargeRewardDao;
	static SevenDayLoginDao* const sevenDayLoginDao;
	static SignRewardDao* const signRewardDao;
	static UserOnlineRewardDao* const userOnlineRewardDao;
	static DailyTaskDao* const dailyTaskDao;
	static DailyTaskRewardDao* const dailyTaskRewardDao;
	static UserWeekSignRewardDao* const userWeekSignRewardDao;
	static UserMonthSignRewardDao* const userMonthSignRewardDao;
	static ActivityDao* const activityDao;
	static GuideTabDao* const guideTabDao;
	static GuideDao* const guideDao;
	static UserDailyTaskRewardDao* const userDailyTaskRewardDao;
	static FightCapacityAmendDao* const fightCapacityAmendDao;
	static AuctionDataViewDao* const auctionDataViewDao;
	static UserCashShopItemDao* const userCashShopItemDao;
	static CodeRewardDetailDao* const codeRewardDetailDao;
	static ApplePaymentDao* const applePaymentDao;
	static UserDevilTrainDao* const userDevilTrainDao;
	static DevilTrainDao* const devilTrainDao;
	static RewardDetailsRandomDao* const rewardDetailsRandomDao;
	static ActivityDetails4VipDiscountDao* const activityDetails4VipDiscountDao;
	static ActivityDetails4LeadDao* const activityDetails4LeadDao;
	static ActivityDetailsDao* const activityDetailsDao;
	static UserActivityRecordDao* const userActivityRecordDao;
	static UserActivityDetails4DailyDao* const userActivityDetails4DailyDao;
	static UserActivityDetails4EquipmentDao* const userActivityDetails4EquipmentDao;
	static ChapterRecordDao* const chapterRecordDao;
	static CardsMarketDao* const cardsMarketDao;
	static ExperimentPriceDao* const experimentPriceDao;
	static TDGADailyTaskDao* const tdgaDailyTaskDao;
	static UserGrowthFundDetailDao* const userGrowthFundDetailDao;
	static GrowthFundDetailDao* const growthFundDetailDao;
	static NewsDao* const newsDao;
	static UserNewsDao* const userNewsDao;
	static WelfareConfigDao* const welfareConfigDao;
	static UserWelfareDao* const userWelfareDao;
	static GrowthFundDao* const growthFundDao;
	static YuanfenAttributeDao* const yuanfenAttributeDao;
	static YuanfenStoneDao* const yuanfenStoneDao;
	static YuanfenFootballerDao* const yuanfenFootballerDao;
	static UserYuanfenStoneDao* const userYuanfenStoneDao;
	static YuanfenConfigDao* const yuanfenConfigDao;
	static UserEventDao* const userEventDao;
	static EventDao* const eventDao;
	static EventDetail4ChatDao* const eventDetail4ChatDao;
	static EventDetail4BuyDao* const eventDetail4BuyDao;
	static EventDetail4ExchangeDao* const eventDetail4ExchangeDao;
	static EventDetail4TaskDao* const eventDetail4TaskDao;
	static MainEventDao* const mainEventDao;
	static EventDetail4BuffDao* const eventDetail4BuffDao;
	static UserBuffDao* const userBuffDao;
	static RollConfigDao* const rollConfigDao;
	static RollCostDao* const rollCostDao;
	static RollLevelDao* const rollLevelDao;
	static RollLimitDao* const rollLimitDao;
	static UserRollDao* const userRollDao;
	static LeagueDao* const leagueDao;
	static LeaguePhaseRewardDao* const leaguePhaseRewardDao;
	static BetConfigDao* const betConfigDao;
	static UserBetRecordDao* const userBetRecordDao;
	static LocaleMessageDao* const localeMessageDao;
	static UserLeagueRecordDao* const userLeagueRecordDao;

private:
	static void open();
	static bool clearInitData();
	static void clearTables();
	static void importDb(const std::string& sql);
	static void initBaseData();
};

// Makes the one instance of an access object, in its own file.
#define ACCESS_OBJECT(Dao, name)                                                                                       \
	static Dao name##Instance;                                                                                         \
	Dao* const DaoManager::name = &name##Instance;
