#pragma once

#include "game/data/device/GameServer.h"

#include <cstdint>
#include <optional>
#include <string>

// The server answers on four hosts.
enum class HostKind : std::uint8_t {
	game,          // the game server that the player chose
	master,        // server list, versions, tables and reports, the same for all game servers
	account,       // passwords, binding an account
	accountTicket, // logins with a ticket of the distribution channel
};

// One operation of the server: its host and its path there.
struct Endpoint {
	HostKind host;
	const char* path;
	bool shows = false; // only reports how things are, and changes nothing that time alone wouldn't

	operator std::string() const; // the current address; choosing a game server changes it
	std::string operator+(const std::string& rest) const { return std::string(*this) + rest; }
	std::string with(std::int64_t number) const; // in place of the path's {0}
};

// Where the hosts are: as the settings say, until the player chooses a game server.
struct NetBase {
	NetBase();

	std::string baseHost;
	std::string serverHost;
	std::string serverProtocol;
	std::string casBaseHost;
	std::string masterBaseHost;
	std::string serverPort;
	std::string casPort;
	std::string casHttpPort;
	std::string masterPort;
};

// Every operation of the server, by the name that the game uses. A session is a cookie, which the HTTP client keeps.
class Net : public NetBase {
public:
	static Net& Instance();

	std::optional<GameServer> currentServer;     // none until one is chosen
	void chooseServer(const GameServer& server); // and remembers it for the next start

	static std::string host() { return address(HostKind::game); }
	static std::string masterHost() { return address(HostKind::master); }
	static std::string casHost() { return address(HostKind::account); }
	static std::string casHttpHost() { return address(HostKind::accountTicket); }
	static std::string address(HostKind host); // "https://somewhere:9004"

	// Forgets every login and unlocks the database. Unlocking commits an answer that is only half stored, so wait for
	// VHResponse::everythingStored() first.
	static void clearAllCookies();
	static std::string getSessionId(const std::string& address); // empty if there is none

	using enum HostKind;
	static constexpr bool shows = true;

	// account
	static constexpr Endpoint URL_BINDING_ACCOUNT{account, "/account/bindingAccount.html"};
	static constexpr Endpoint URL_BINDING_ZN_ACCOUNT{account, "/account/bindingZNAccountNew.html"};
	static constexpr Endpoint URL_BINDING_ZN_ACCOUNT_SDK{account, "/account/bindingZNAccountSdk.html"};
	static constexpr Endpoint URL_CHANGE_PASSWORD{account, "/account/changePassword.html"};

	// achievement
	static constexpr Endpoint URL_ACHIEVEMENT_REWARD_RECEIVE{game, "/achievement/receiveReward.html"};

	// activity
	static constexpr Endpoint URL_QIUTAN_SHOP_BUY{game, "/activity/buyQiutanActivityReward.html"};
	static constexpr Endpoint URL_CHECK_ACTIVITY_OPEN{game, "/activity/checkActivityOpen.html", shows};
	static constexpr Endpoint URL_EXPERIMENT{game, "/activity/experiment.html"};
	static constexpr Endpoint URL_ZHILIAO_LOAD{game, "/activity/loadZhiliaoRecord.html"};
	static constexpr Endpoint URL_ACTIVITY_EQUIPMENT_PATCH_SIGN{game, "/activity/patchSign.html"};
	static constexpr Endpoint URL_QIUTAN_SHOP{game, "/activity/qiutanShop.html", shows};
	static constexpr Endpoint URL_RECEIVE_ACTIVITY_REWARD{game, "/activity/receiveActivityReward.html"};
	static constexpr Endpoint URL_RECEIVE_FIRST_RECHARGE_REWARD{game, "/activity/receiveFirstRechargeReward.html"};
	static constexpr Endpoint URL_RECEIVE_LOGIN_DAY_REWARD{game, "/activity/receiveLoginDayReward.html"};
	static constexpr Endpoint URL_REFRESH_QIUTAN_SHOP{game, "/activity/refreshQiutanShop.html"};
	static constexpr Endpoint URL_FOOTBALLER_TRADE{game, "/activity/tradeFootballer.html"};
	static constexpr Endpoint URL_ZHILIAO{game, "/activity/zhiliao.html"};

	// anysdk
	static constexpr Endpoint URL_ANYSDK_PAY_CHECK{game, "/anysdk/payCheck.html"};
	static constexpr Endpoint URL_ANYSDK_PAY_REQUEST{game, "/anysdk/payRequest.html"};

	// apple
	static constexpr Endpoint URL_APPLE_PAY_NOTIFY{game, "/apple/payNotify.html"};
	static constexpr Endpoint URL_APPLE_PAY_REQUEST{game, "/apple/payRequest.html"};

	// arena
	static constexpr Endpoint URL_ARENA_HOME{game, "/arena/arenaHome.html", shows};
	static constexpr Endpoint URL_ARENA_MATCH_FINISH{game, "/arena/arenaMatchFinish.html"};
	static constexpr Endpoint URL_BUY_AND_START_ARENA_MATCH{game, "/arena/buyAndStartArenaMatch.html"};
	static constexpr Endpoint URL_ARENA_BUY_CHANCE{game, "/arena/buyArenaChance.html"};
	static constexpr Endpoint URL_CHANGE_MATCH_GROUP{game, "/arena/changeMatchGroup.html"};
	static constexpr Endpoint URL_ARENA_LAST_RANK{game, "/arena/lastRank.html"};
	static constexpr Endpoint URL_RECEIVE_ARENA_REWARD{game, "/arena/receiveArenaReward.html"};
	static constexpr Endpoint URL_ARENA_REVENGE{game, "/arena/revenge.html"};
	static constexpr Endpoint URL_START_ARENA_MATCH{game, "/arena/startArenaMatch.html"};
	static constexpr Endpoint URL_UPDATE_ARENA_NEW_RECORD{game, "/arena/updateNewRecord.html"};

	// business
	static constexpr Endpoint URL_ADD_FANS{game, "/business/addFans.html"};
	static constexpr Endpoint URL_AUCTION{game, "/business/auction.html"};
	static constexpr Endpoint URL_BUY_CONSORTIUM_TASK{game, "/business/buyConsortiumTask.html"};
	static constexpr Endpoint URL_CONSORTIUM_EXCHANGE{game, "/business/exchangeConsortiumReward.html"};
	static constexpr Endpoint URL_LOAD_AUCTION_DATA{game, "/business/loadAuctionData.html"};
	static constexpr Endpoint URL_RECEIVE_AUCTION{game, "/business/receiveAuction.html"};
	static constexpr Endpoint URL_RECEIVE_CONSORTIUM_REWARD{game, "/business/receiveConsortiumReward.html"};
	static constexpr Endpoint URL_CONSORTIUM_TASK_RECEIVE{game, "/business/receiveConsortiumTask.html"};
	static constexpr Endpoint URL_CONSORTIUM_TASK_REWARD_RECEIVE{game, "/business/receiveConsortiumTaskReward.html"};
	static constexpr Endpoint URL_CONSORTIUM_TASK_REFRESH{game, "/business/refreshConsortiumTask.html"};
	static constexpr Endpoint URL_REFRESH_FAN_ACTIVITY{game, "/business/refreshFanActivity.html"};
	static constexpr Endpoint URL_UPGRADE_BUSINESS{game, "/business/upgradeBusiness.html"};

	// cashShop
	static constexpr Endpoint URL_BUY_CASH_SHOP_ITEM{game, "/cashShop/buyCashShopItem.html"};

	// channel
	static constexpr Endpoint URL_CHANNEL_PAY_CHECK{game, "/channel/payCheck.html"};
	static constexpr Endpoint URL_CHANNEL_PAY_REQUEST{game, "/channel/payRequestKTUWP.html"};

	// cose
	static constexpr Endpoint URL_COSE_REFRESH{game, "/cose/refresh.html", shows};
	static constexpr Endpoint URL_COSE_SAY{game, "/cose/say.html"};

	// dailyTask
	static constexpr Endpoint URL_DAILY_TASK_HOME{game, "/dailyTask/home.html"};
	static constexpr Endpoint URL_RECEIVE_ALL_DAILY_TASK_REWARDS{game, "/dailyTask/receiveAllReward.html"};
	static constexpr Endpoint URL_RECEIVE_DAILY_TASK_REWARD{game, "/dailyTask/receiveReward.html"};

	// data
	static constexpr Endpoint URL_AD_TRACKING_INIT{master, "/data/init.html"};

	// dataRanking
	static constexpr Endpoint URL_DATA_RANKING_TOP100{game, "/dataRanking/top100.html"};

	// devilTrain
	static constexpr Endpoint URL_ACTION_DEVIL_TRAIN{game, "/devilTrain/actionTrain.html"};
	static constexpr Endpoint URL_ADD_TIWU_COUNT{game, "/devilTrain/addTiwuCount.html"};
	static constexpr Endpoint URL_CONTINUE_DEVIL_TRAIN{game, "/devilTrain/continueTrain.html"};
	static constexpr Endpoint URL_FILTER_DEVIL_TRAIN{game, "/devilTrain/filterTrain.html"};
	static constexpr Endpoint URL_GIVE_UP_CONTINUE_DEVIL_TRAIN{game, "/devilTrain/giveUpContinueTrain.html"};
	static constexpr Endpoint URL_GIVE_UP_DEVIL_TRAIN{game, "/devilTrain/giveUpTrain.html"};
	static constexpr Endpoint URL_RECEIVE_TIWU_REWARD{game, "/devilTrain/receiveTiwuReward.html"};
	static constexpr Endpoint URL_SELECT_4_DEVIL_TRAIN{game, "/devilTrain/select4Train.html"};
	static constexpr Endpoint URL_TIWU{game, "/devilTrain/tiwu.html"};

	// endless
	static constexpr Endpoint URL_COMPLETE_SWEEP{game, "/endless/completeSweep.html"};
	static constexpr Endpoint URL_CONFINUE_ENDLESS{game, "/endless/continueEndless.html"};
	static constexpr Endpoint URL_ENDLESS_HOME{game, "/endless/endlessHome.html", shows};
	static constexpr Endpoint URL_FINISH_CURRENT_ROUND{game, "/endless/finishCurrentRound.html"};
	static constexpr Endpoint URL_FINISH_ENDLESS{game, "/endless/finishEndless.html"};
	static constexpr Endpoint URL_FULL_ANGER_PASS{game, "/endless/fullAngerPass.html"};
	static constexpr Endpoint URL_RECEIVE_ENDLESS_RANKING_REWARD{game, "/endless/receiveEndlessRankingReward.html"};
	static constexpr Endpoint URL_START_ENDLESS{game, "/endless/startEndless.html"};
	static constexpr Endpoint URL_SWEEP_ENDLESS{game, "/endless/sweepEndless.html"};
	static constexpr Endpoint URL_TRIGGER_ENDLESS{game, "/endless/triggerEndless.html"};
	static constexpr Endpoint URL_FULL_VIP_PASS{game, "/endless/vipPass.html"};

	// equip
	static constexpr Endpoint URL_EQUIPMENT_DRESS{game, "/equip/dressEquipment.html"};
	static constexpr Endpoint URL_EQUIPMENT_SELL{game, "/equip/sell.html"};
	static constexpr Endpoint URL_EQUIPMENT_UPGRADE{game, "/equip/upgradeEquipment.html"};

	// event
	static constexpr Endpoint URL_EVENT_FINISH{game, "/event/finishEvent.html"};
	static constexpr Endpoint URL_EVENT_RECEIVE_REWARD{game, "/event/receiveReward.html"};

	// footballer
	static constexpr Endpoint URL_FOOTBALLER_SELL{game, "/footballer/sell.html"};

	// friend
	static constexpr Endpoint URL_FRIEND_REQUEST_AGREE{game, "/friend/agreeRequest.html"};
	static constexpr Endpoint URL_FRIEND_DELETE{game, "/friend/deleteFriend.html"};
	static constexpr Endpoint URL_FRIEND_REQUEST_IGNORE{game, "/friend/disagreeRequest.html"};
	static constexpr Endpoint URL_FRIEND_MESSAGE_LIST{game, "/friend/listFriendMessages.html", shows};
	static constexpr Endpoint URL_FRIEND_REQUEST_LIST{game, "/friend/listFriendRequests.html", shows};
	static constexpr Endpoint URL_FRIEND_LIST{game, "/friend/listFriends.html", shows};
	static constexpr Endpoint URL_FRIEND_REQUEST_MULTI_AGREE{game, "/friend/multiAgreeRequest.html"};
	static constexpr Endpoint URL_FRIEND_REQUEST_MULTI_IGNORE{game, "/friend/multiDisagreeRequest.html"};
	static constexpr Endpoint URL_FRIEND_MULTI_PRAISE{game, "/friend/multiPraise.html"};
	static constexpr Endpoint URL_FRIEND_MULTI_THANKS{game, "/friend/multiThanks.html"};
	static constexpr Endpoint URL_FRIEND_PRAISE{game, "/friend/praise.html"};
	static constexpr Endpoint URL_FRIEND_REQUEST_SEND{game, "/friend/requestFriend.html"};
	static constexpr Endpoint URL_FRIEND_THANKS{game, "/friend/thanks.html"};

	// fund
	static constexpr Endpoint URL_BUY_FUND{game, "/fund/buyFund.html"};
	static constexpr Endpoint URL_GROWTH_FUND_HOME{game, "/fund/home.html"};
	static constexpr Endpoint URL_FUND_RECEIVE_REWARD{game, "/fund/receiveReward.html"};

	// game
	static constexpr Endpoint URL_B_NEWS{master, "/game/bNews.html"};
	static constexpr Endpoint URL_CHECK_VERSION{master, "/game/checkVersion.html"};
	static constexpr Endpoint CONSUMPTION_RECORD_URL{master, "/game/consumptionRecord.html"};
	static constexpr Endpoint RETREVE_SERVER_URL{master, "/game/listAllServers.html"};
	static constexpr Endpoint URL_LIST_NEWS{master, "/game/listNews.html"};
	static constexpr Endpoint TUTORIAL_RECORD_URL{master, "/game/tutorialRecord.html"};

	// honorShop
	static constexpr Endpoint URL_BUY_HONOR_SHOP_ITEM{game, "/honorShop/buyHonorShopItem.html"};

	// league
	static constexpr Endpoint URL_BET{game, "/league/bet.html"};
	static constexpr Endpoint URL_LEAGUE_MATCH_FINISH{game, "/league/finishMatch.html"};
	static constexpr Endpoint URL_LEAGUE_HOME{game, "/league/leagueHome.html", shows};
	static constexpr Endpoint URL_LIST_FORMATION_FOR_COMPARE{game, "/league/listFormationForCompare.html"};
	static constexpr Endpoint URL_LIST_USER_LEAGUE_WITH_ODDS{game, "/league/listUserLeagueWithOdds.html"};
	static constexpr Endpoint URL_LEAGUE_REFRESH_AWAY_RECORD{game, "/league/refreshAwayRecord.html", shows};
	static constexpr Endpoint URL_LEAGUE_START_MATCH{game, "/league/startMatch.html"};

	// mail
	static constexpr Endpoint URL_DELETE_MAIL{game, "/mail/deleteMail.html"};
	static constexpr Endpoint URL_READ_MAIL{game, "/mail/readMail.html"};
	static constexpr Endpoint URL_RECEIVE_MAIL_REWARD{game, "/mail/receiveMailReward.html"};

	// news
	static constexpr Endpoint URL_NEWS_CONTENT{game, "/news//content/{0}.html"};
	static constexpr Endpoint URL_LIST_APP_NEWS_IMAGE{game, "/news//image/{0}.html"};
	static constexpr Endpoint URL_LIST_APP_NEWS{game, "/news/listNews.html"};

	// onlineReward
	static constexpr Endpoint URL_FINISH_ONLINE_REWARD{game, "/onlineReward/finishReward.html"};
	static constexpr Endpoint URL_RECEIVE_ONLINE_REWARD{game, "/onlineReward/receiveReward.html"};

	// player
	static constexpr Endpoint URL_ACTIVITY_INFO{game, "/player/activityInfo.html"};
	static constexpr Endpoint URL_CHANGE_FORMATION{game, "/player/changeFormation.html"};
	static constexpr Endpoint URL_FINISH_PIANTOU{game, "/player/finishPiantou.html"};
	static constexpr Endpoint URL_GAME_INFO{game, "/player/gameInfo.html"};
	static constexpr Endpoint URL_INIT_TEAM{game, "/player/initTeam.html"};
	static constexpr Endpoint URL_REBATE_4_TEST{game, "/player/rebate4Test.html"};
	static constexpr Endpoint URL_REFRESH_USER_INFO{game, "/player/refreshUserInfo.html", shows};
	static constexpr Endpoint URL_REWARD_INFO{game, "/player/rewardInfo.html"};
	static constexpr Endpoint URL_SELECT_FOREIGN_AID{game, "/player/selectForeignAid.html"};
	static constexpr Endpoint URL_UPDATE_PUSH_REGIST{game, "/player/updatePushRegist.html"};
	static constexpr Endpoint URL_USER_INFO{game, "/player/userInfo.html"};

	// prop
	static constexpr Endpoint URL_USE_PROP{game, "/prop/useProp.html"};

	// pve
	static constexpr Endpoint URL_SWEEP_TOLLGATE_BUY{game, "/pve/buyAndSweepTollgate.html"};
	static constexpr Endpoint URL_BUY_TOLLGATE_CHALLENGE_CHANCE{game, "/pve/buyTollgatrChallengeChance.html"};
	static constexpr Endpoint URL_LEGEND_CHAPTER_PASS_REWARD{game, "/pve/legendChapterPassReward.html"};
	static constexpr Endpoint URL_SWEEP_TOLLGATE{game, "/pve/sweepTollgate.html"};
	static constexpr Endpoint URL_TOLLGATE_START_BUY{game, "/pve/tollgateBuyStart.html"};
	static constexpr Endpoint URL_TOLLGATE_FINISHED{game, "/pve/tollgateFinished.html"};
	static constexpr Endpoint URL_TOLLGATE_START{game, "/pve/tollgateStart.html"};

	// znRecharge
	static constexpr Endpoint URL_ZN_CHECK_RESULT{game, "/znRecharge/checkZnResult.html"};
	static constexpr Endpoint URL_ZN_CHECK_PASSWORD{game, "/znRecharge/checkZnTradePassword.html"};
	static constexpr Endpoint URL_ZN_SDK_PAY_REQUEST{game, "/znRecharge/requestSdkPay.html"};
	static constexpr Endpoint URL_ZN_RECHARGE{game, "/znRecharge/requestToZn.html"};

	// ranking
	static constexpr Endpoint URL_LIST_PVP_USER_ACTIVATE_FOOTBALLERS{
		game, "/ranking/listPvpUserActivateFootballers.html"};
	static constexpr Endpoint URL_LIST_PVP_USER_ACTIVATE_FOOTBALLERS_WITH_RANK{
		game, "/ranking/listPvpUserActivateFootballersWithRank.html"};
	static constexpr Endpoint URL_RANKING_MATCH_FINISH{game, "/ranking/matchFinish.html"};
	static constexpr Endpoint URL_RANKING_MATCHING{game, "/ranking/matching.html"};
	static constexpr Endpoint URL_RANKING_HOME{game, "/ranking/rankingHome.html", shows};
	static constexpr Endpoint URL_RECEIVE_RANKING_REWARD{game, "/ranking/receiveRankingReward.html"};
	static constexpr Endpoint URL_RANKING_REVENGE{game, "/ranking/revenge.html"};
	static constexpr Endpoint URL_RANKING_SURRENDER_MATCH{game, "/ranking/surrenderMatch.html"};
	static constexpr Endpoint URL_UPDATE_RANK_NEW_RECORD{game, "/ranking/updateNewRecord.html"};

	// recharge
	static constexpr Endpoint URL_LOAD_RECHARGE_INFO{game, "/recharge/loadRechargeInfo.html"};
	static constexpr Endpoint URL_RECHARGE{game, "/recharge/recharge.html"};
	static constexpr Endpoint URL_RECHARGE_PERIOD_CARD{game, "/recharge/rechargePeriodCard.html"};

	// recruit
	static constexpr Endpoint URL_RECRUIT_COIN{game, "/recruit/draw.html"};
	static constexpr Endpoint URL_RECRUIT_FREE{game, "/recruit/freeDraw.html"};

	// roll
	static constexpr Endpoint URL_CONFIRM_ROLL{game, "/roll/confirmRoll.html"};
	static constexpr Endpoint URL_ROLL{game, "/roll/roll.html"};

	// scrollMessage
	static constexpr Endpoint URL_LIST_SCROLL_MESSAGE{game, "/scrollMessage/listMessage.html"};

	// sign
	static constexpr Endpoint URL_LOAD_USER_SIGN_INFO{game, "/sign/loadUserSignInfo.html"};
	static constexpr Endpoint URL_RECEIVE_MONTH_SIGN_REWARD{game, "/sign/receiveMonthSignReward.html"};
	static constexpr Endpoint URL_RECEIVE_WEEK_SIGN_REWARD{game, "/sign/receiveWeekSignReward.html"};
	static constexpr Endpoint URL_REPLENISH_SIGN_IN{game, "/sign/replenishSign.html"};
	static constexpr Endpoint URL_SIGN_IN{game, "/sign/signIn.html"};

	// skill
	static constexpr Endpoint URL_UPGRADE_SKILL{game, "/skill/upgradeSkill.html"};

	// spall
	static constexpr Endpoint URL_SPALL_SYNTHETIZE{game, "/spall/synthetizeFootballer.html"};
	static constexpr Endpoint URL_SPALL_EXCHANGE{game, "/spall/synthetizeOmnipotentSpall.html"};

	// sqlExport
	static constexpr Endpoint URL_EXPORT_GAME_DATA{master, "/sqlExport/"};

	// trade
	static constexpr Endpoint URL_ADD_TRAIN_COUNT{game, "/trade/buyTrainChance.html"};

	// train
	static constexpr Endpoint URL_AWAKE_FOOTBALLER{game, "/train/awakeFootballer.html"};
	static constexpr Endpoint URL_TRAIN_FOOTBALLER{game, "/train/footballerTrain.html"};
	static constexpr Endpoint URL_LOCK_FOOTBALLER{game, "/train/lockFootballer.html"};
	static constexpr Endpoint URL_TRAIN_RESET{game, "/train/trainReset.html"};
	static constexpr Endpoint URL_UPDATE_FOOTBALLER{game, "/train/updateFootballer.html"};
	static constexpr Endpoint URL_UPDATE_FOOTBALLER_BY_DOUZHI{game, "/train/updateFootballerByDouzhi.html"};

	// tutorial
	static constexpr Endpoint URL_TUTORIAL_FINISH{game, "/tutorial/finishTutorial.html"};

	// vip
	static constexpr Endpoint URL_BUY_VIP_REWARD{game, "/vip/buyReward.html"};

	// welfare
	static constexpr Endpoint URL_WELFARE_RECEIVE_REWARD{game, "/welfare/receiveReward.html"};

	// yuanfen
	static constexpr Endpoint URL_CHANGE_YUANFEN{game, "/yuanfen/changeYuanfen.html"};
	static constexpr Endpoint URL_SELL_YUANFEN{game, "/yuanfen/sellYuanfen.html"};
	static constexpr Endpoint URL_SYNTHETIZE_YUANFEN{game, "/yuanfen/synthetizeYuanfen.html"};

	// root
	static constexpr Endpoint URL_ANYSDK_CAS_LOGIN{accountTicket, "/anySDKLogin?locale=zh_CN"};
	static constexpr Endpoint URL_CHANNEL_LOGIN{game, "/channelLogin.html"};
	static constexpr Endpoint URL_ENTER_BACKGROUND{game, "/enterBackground.html"};
	static constexpr Endpoint URL_EXCHANGE_REWARD_CODE{game, "/exchangeRewardCode.html"};
	static constexpr Endpoint URL_FAST_LOGIN{game, "/fastLogin.html"};
	static constexpr Endpoint URL_ANYSDK_GAME_LOGIN{game, "/j_spring_cas_security_check"};
	static constexpr Endpoint URL_LOGIN{game, "/login.html"};
	static constexpr Endpoint PAY_LEVEL_URL{master, "/paylevel.txt"};
	static constexpr Endpoint URL_REGIST_LOGIN{game, "/registerAndLogin.html"};
	static constexpr Endpoint URL_LOGIN_ZN_SDK{game, "/znSdkLogin.html"};
};
