#pragma once

#include <cstdint>
#include <stdexcept>
#include <string>

// A feature that the player's team level doesn't open yet. The message tells the player which level does.
class LevelLimitException : public std::runtime_error {
	using std::runtime_error::runtime_error;
};

// The game's fixed names: of screens, sounds, recruit kinds and the activity hub's tabs. Also the gate that keeps a
// screen closed below a team level.
class VHConstanString {
public:
	// Fills the gate from the game tables. Until that is first done, every screen is open.
	static void initViewLevelLimit();
	static void initViewLevelFromWelcome(); // fills it only if nothing has yet
	// Throws a LevelLimitException if the player's level is too low.
	static void checkLevelLimit(const std::string& viewName);
	static void checkLevel(std::int32_t userLevel, std::int32_t functionLevel);

	// Screens. The layout of each is "Prefabs/mainView/" and its name.
	static constexpr const char* VIEW_ACTIVITY = "activityView";
	static constexpr const char* VIEW_ARENA_MELEE = "arenaMelee";
	static constexpr const char* VIEW_ARENA_RANK = "arenaRankView";
	static constexpr const char* VIEW_ARENA_RECORD = "arenaRecordView";
	static constexpr const char* VIEW_ARENA_REWARD = "arenaRewardView";
	static constexpr const char* VIEW_AUCTION = "auctionView";
	static constexpr const char* VIEW_AWAKE = "awakeView";
	static constexpr const char* VIEW_BUSINESS = "business";
	static constexpr const char* VIEW_CASH_SHOP = "cashShop";
	static constexpr const char* VIEW_CASH_SHOP_BUY = "cashShopBuyView";
	static constexpr const char* VIEW_CHARACTOR_DETAIL = "charactorDetail";
	static constexpr const char* VIEW_COIN_TOLLGATE = "coinTollgateView";
	static constexpr const char* VIEW_CONSORTIUM_REWARD = "consortiumRewardView";
	static constexpr const char* VIEW_CONSORTIUM_SPONSOR = "consortiumSponsorView";
	static constexpr const char* VIEW_COSE = "coseView";
	static constexpr const char* VIEW_DOUZHI_UPDATE = "douzhiUpdate";
	static constexpr const char* VIEW_ELITE_TOLLGATE = "eliteTollgateView";
	static constexpr const char* VIEW_ENDLESS_PVE_RANK = "endlessPveRankView";
	static constexpr const char* VIEW_ENDLESS_PVE_REWARD = "endlessPveRewardView";
	static constexpr const char* VIEW_ENDLESS_PVE = "endlessPveView";
	static constexpr const char* VIEW_EQUIPMENT = "equipmentView";
	static constexpr const char* VIEW_EXCHANGE_SPALL = "exchangeSpall";
	static constexpr const char* VIEW_EXCHANGE = "exchangeView";
	static constexpr const char* VIEW_EXP_TOLLGATE = "expTollgateView";
	static constexpr const char* VIEW_FANS = "fansView";
	static constexpr const char* VIEW_FOOTBALLER_LIST = "footballerList";
	static constexpr const char* VIEW_FOOTBALLER_TRADE = "footballerTradeView";
	static constexpr const char* VIEW_GAME_HALF = "gameHalfView";
	static constexpr const char* VIEW_GAME_READY = "gameReadyView";
	static constexpr const char* VIEW_GAME_RESULT = "gameResultView";
	static constexpr const char* VIEW_HONOR_SHOP = "honorShop";
	static constexpr const char* VIEW_LEGEND_MATCH = "legendMatch";
	static constexpr const char* VIEW_LEGEND_MATCH_CHAPTER = "legendMatchChapter";
	static constexpr const char* VIEW_LOGIN = "login";
	static constexpr const char* VIEW_MATCH = "match";
	static constexpr const char* VIEW_PROP_LIST = "propListView";
	static constexpr const char* VIEW_PVP = "pvp";
	static constexpr const char* VIEW_PVP_DETAIL = "pvpDetailView";
	static constexpr const char* VIEW_QIUCHANG = "qiuchangView";
	static constexpr const char* VIEW_QIUTAN_SHOP = "qiutanShopView";
	static constexpr const char* VIEW_RANK_DETAIL = "rankDetailView";
	static constexpr const char* VIEW_RANKING_MATCH = "rankingMatch";
	static constexpr const char* VIEW_RANKING_RECORD = "rankingMatchRecordView";
	static constexpr const char* VIEW_RANKING_REWARD = "rankingMatchRewardView";
	static constexpr const char* VIEW_RECHARGE_REWARD = "rechargeRewardView";
	static constexpr const char* VIEW_RECHARGE = "rechargeView";
	static constexpr const char* VIEW_RECRUIT = "recruit";
	static constexpr const char* VIEW_RECRUIT_ANIMATION = "recruitAnimation";
	static constexpr const char* VIEW_RECRUIT_RESULT = "recruitResult";
	static constexpr const char* VIEW_SELECT_FOOTBALLER = "selectFootballerView";
	static constexpr const char* VIEW_SELECT_UPDATE_FOOTBALLER = "selectUpdateFootballerView";
	static constexpr const char* VIEW_SELECT_ROLL_FOOTBALLER = "selectRollFootballerView";
	static constexpr const char* VIEW_SELL_FOOTBALLER = "sellFootballerView";
	static constexpr const char* VIEW_SETTING = "settingView";
	static constexpr const char* VIEW_SKILL_DETAIL = "skillDetailView";
	static constexpr const char* VIEW_SWEEP_RESULT = "sweepResultView";
	static constexpr const char* VIEW_SYNTHETIZE_SPALL = "synthetizeSpall";
	static constexpr const char* VIEW_TEAM = "team";
	static constexpr const char* VIEW_TEAM_FORMATION = "teamFormationView";
	static constexpr const char* VIEW_TEAM_INIT = "teamInit";
	static constexpr const char* VIEW_TEAM_LINE_UP = "teamLineupView";
	static constexpr const char* VIEW_TOLLGATE_DETAILS = "tollgateDetailsView";
	static constexpr const char* VIEW_TRAIN = "train";
	static constexpr const char* VIEW_TRAIN_FOOTBALLER = "trainFootballerView";
	static constexpr const char* VIEW_TRAIN_LIST = "trainListView";
	static constexpr const char* VIEW_TRAIN_RESULT = "trainResultView";
	static constexpr const char* VIEW_UPDATE = "update";
	static constexpr const char* VIEW_WELCOME = "welcome";
	static constexpr const char* VIEW_FRIEND = "friendView";
	static constexpr const char* VIEW_FRIEND_REQUEST = "friendRequestView";
	static constexpr const char* VIEW_FRIEND_MESSAGE = "friendMessageView";
	static constexpr const char* VIEW_BINDING_ACCOUNT = "bindingAccountView";
	static constexpr const char* VIEW_ILLUSTRATED_HANDBOOK = "illustratedHandbookView";
	static constexpr const char* VIEW_MAIL = "mail";
	static constexpr const char* VIEW_ACHIEVEMENT = "achievementView";
	static constexpr const char* VIEW_POWER_CONFIRM = "powerConfirmView";
	static constexpr const char* VIEW_POP_BUY = "popBuyView";
	static constexpr const char* VIEW_ENDLESS_SWEEP = "endlessSweepView";
	static constexpr const char* VIEW_ZHILIAO = "zhiliaoView";
	static constexpr const char* VIEW_ACTIVITY_UPGRADE = "activityUpgradeView";
	static constexpr const char* VIEW_ACTIVITY_TOTAL_RECHARGE = "activityTotalRechargeView";
	static constexpr const char* VIEW_ACTIVITY_TOTAL_CONSUME = "activityTotalConsumeView";
	static constexpr const char* VIEW_FIRST_RECHARGE = "firstRechargeView";
	static constexpr const char* VIEW_SEVEN_DAY_LOGIN_VIEW = "sevenDayLoginView";
	static constexpr const char* VIEW_SIGN_IN = "signView";
	static constexpr const char* VIEW_DAILY_TASK = "dailyTaskRewardView";
	static constexpr const char* VIEW_STRATEGY = "strategyView";
	static constexpr const char* VIEW_PACKAGE_FULL = "footballerPackageFullVIew";
	static constexpr const char* VIEW_PIANTOU = "piantouView";
	static constexpr const char* VIEW_ACTIVITY_LAB = "labView";
	static constexpr const char* VIEW_ACTIVITY_VIP_DISCOUNT = "vipDiscountView";
	static constexpr const char* VIEW_SELECT_LAB_FOOTBALLER = "selectLabFootballerView";
	static constexpr const char* VIEW_DEVIL_TRAIN_HOME = "devilTrainHomeView";
	static constexpr const char* VIEW_SELECT_FOOTBALLER_4_DEVIL_TRAIN = "selectFootballer4DevilTrainView";
	static constexpr const char* VIEW_DEVIL_TRAIN = "devilTrainView";
	static constexpr const char* VIEW_EXPERIMENT_RESULT = "experimentResultView";
	static constexpr const char* VIEW_ACTIVITY_LEAD = "leadView";
	static constexpr const char* VIEW_ACTIVITY_RANK = "activityRankView";
	static constexpr const char* VIEW_ACTIVITY_ARENA = "arenaView";
	static constexpr const char* VIEW_TIWU_REWARD = "tiwuRewardView";
	static constexpr const char* VIEW_DAILY_RECHARGE = "dailyRechargeView";
	static constexpr const char* VIEW_ACTIVITY_EQUIPMENT = "activityEquipmentView";
	static constexpr const char* VIEW_APP_NEWS = "newsView";
	static constexpr const char* VIEW_GROWTH_FUND = "growthFundView";
	static constexpr const char* VIEW_WELFARE = "welfareView";
	static constexpr const char* VIEW_YUANFEN_DECORATE = "yuanfenDecorateView";
	static constexpr const char* VIEW_YUANFEN_SYNTHETIZE = "yuanfenSynthetizeView";
	static constexpr const char* VIEW_ARENA_LAST_RANK = "arenaLastRankView";
	static constexpr const char* VIEW_DATA_RANKING = "dataRankingView";
	static constexpr const char* VIEW_TRAIN_RESET = "trainResetView";
	static constexpr const char* VIEW_CHAPTER_REWARD = "chapterRewardView";
	static constexpr const char* VIEW_REWARD_ANIMATION = "rewardAnimationView";
	static constexpr const char* VIEW_ACTIVITY_EVENT = "eventView";
	static constexpr const char* VIEW_ROLL = "rollView";
	static constexpr const char* VIEW_ROLL_RESULT = "rollResultView";
	static constexpr const char* VIEW_LEAGUE_HOME = "leagueHome";
	static constexpr const char* VIEW_NORMAL_REWARD_PREVIEW = "normalRewardPreView";
	static constexpr const char* VIEW_LEAGUE_FORMATION_COMPARE = "leagueFormationCompareView";
	static constexpr const char* VIEW_LEAGUE_Phase = "leaguePhase";
	static constexpr const char* VIEW_LEAGUE_GROUP_32_VIEW = "leagueGroup32View";
	static constexpr const char* VIEW_LEAGUE_16_VIEW = "league16View";
	static constexpr const char* VIEW_LEAGUE_8_VIEW = "league8View";
	static constexpr const char* VIEW_LEAGUE_4_VIEW = "league4View";
	static constexpr const char* VIEW_LEAGUE_2_VIEW = "league2View";
	static constexpr const char* VIEW_LEAGUE_END_VIEW = "leagueEndView";
	static constexpr const char* VIEW_LEAGUE_MY_SCHEDULE = "leagueMyScheduleView";
	static constexpr const char* VIEW_LEAGUE_GROUP_32_BET_VIEW = "leagueGroup32BetView";
	static constexpr const char* VIEW_LEAGUE_QUALIFIER = "leagueQualifierView";
	static constexpr const char* VIEW_LEAGUE_BET_VIEW = "leagueBetView";
	static constexpr const char* VIEW_LEAGUE_REPORT_VIEW = "leagueReportView";
	static constexpr const char* VIEW_EVENT_TRIGGER_VIEW = "eventTriggerView";

	// Sounds, in assets/audio.
	static constexpr const char* MUSIC_MAIN_BG = "main";
	static constexpr const char* MUSIC_LOGIN_BG = "login";
	static constexpr const char* MUSIC_PVE_BG = "pve";
	static constexpr const char* MUSIC_PVP_BG = "pvp";
	static constexpr const char* MUSIC_GAME_BG = "game";
	static constexpr const char* MUSIC_EFFECT_RECRUIT = "sound_zhaomu";
	static constexpr const char* MUSIC_EFFECT_ADD_FANS = "sound_qiumi";
	static constexpr const char* MUSIC_EFFECT_SPALL = "sound_hecheng";
	static constexpr const char* MUSIC_EFFECT_AWAKE = "sound_juexing";
	static constexpr const char* MUSIC_EFFECT_WIN = "sound_shengli";
	static constexpr const char* MUSIC_EFFECT_LOSE = "sound_shibai";
	static constexpr const char* MUSIC_EFFECT_DRAW = "sound_pingju";
	static constexpr const char* MUSIC_EFFECT_CLICK = "sound_anjian";

	// Recruit kinds, as the server calls them.
	static constexpr const char* RECURITE_TYPE_PRIMARY = "PRIMARY";
	static constexpr const char* RECURITE_TYPE_PRIMARY_TEN = "PRIMARY_TEN";
	static constexpr const char* RECURITE_TYPE_MIDDLE = "MIDDLE";
	static constexpr const char* RECURITE_TYPE_SENIOR = "SENIOR";
	static constexpr const char* RECURITE_TYPE_SENIOR_TEN = "SENIOR_TEN";

	// Tabs of the activity hub.
	static constexpr const char* ACTIVITY_TAB_QIUTAN = "tab_qiutan";
	static constexpr const char* ACTIVITY_TAB_ZHILIAO = "tab_zhiliao";
	static constexpr const char* ACTIVITY_TAB_LAB = "tab_lab";
	static constexpr const char* ACTIVITY_TAB_EVENT = "tab_event";
	static constexpr const char* ACTIVITY_TAB_GROWTH_FUND = "tab_growth_fund";
	static constexpr const char* ACTIVITY_TAB_UPGRADE = "tab_upgrade";
	static constexpr const char* ACTIVITY_TAB_TOTAL_RECHARGE = "tab_totalRecharge";
	static constexpr const char* ACTIVITY_TAB_TOTAL_CONSUME = "tab_totalConsume";
	static constexpr const char* ACTIVITY_TAB_VIP_DISCOUNT = "tab_vipDiscount";
	static constexpr const char* ACTIVITY_TAB_LEAD = "tab_lead";
	static constexpr const char* ACTIVITY_TAB_RANK = "tab_rank";
	static constexpr const char* ACTIVITY_TAB_ARENA = "tab_arena";
	static constexpr const char* ACTIVITY_TAB_DAILY_RECHARGE = "tab_DailyRecharge";
	static constexpr const char* ACTIVITY_TAB_EQUIPMENT = "tab_equipment";

	// The preference that keeps the chosen game server.
	static constexpr const char* CURRRENT_SERVER = "vhCurrentServer";
};
