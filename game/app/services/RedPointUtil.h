#pragma once

#include "game/data/device/RedPoint.h"

#include <cstdint>

struct User;
struct UserSpall;

// Decides each of the small red dots that tell a player that something can be collected or done. Every call reads the
// player's data afresh.
class RedPointUtil {
public:
	static RedPoint fetchRedPoint();

	// The home screen's buttons.
	static bool showSevenDays(const User& user);
	static bool showFirstRecharge(const User& user);
	static bool showSign(const User& user);
	static bool showTaskRedPoint();
	static bool showWelcomeActivityRedPoint();
	static bool showPropRedPoint();
	static bool showRecruitRedPoint();
	static bool shwoSpallRedPoint();
	static bool showBusinessRedPoint();
	static bool showEquipmentRedPoint(); // whether the level allows that dot at all
	static bool showDevilTrainRedPoint();
	static bool showYuanfenRedPoint();
	static bool showEndlessRankRedPoint();
	static bool showNewsRedPoint();

	// The activity hub's tabs.
	static bool showZhiliao();
	static bool showUserEvent();
	static bool showActivityTabRedPoint(std::int64_t activityId);
	static bool showActivityTabRedPoint4Daily(std::int64_t activityId);
	static bool showActivityTabRedPoint4GrowthFund();
	static bool showGrowthFundRedPoint();
	static bool showWelfareRedPoint();

	// Lists and tabs within screens.
	static bool showUserAchievementMainTypeRedPoint(std::int64_t mainTypeId);
	static bool showDailyTaskReward();
	static bool showSynthetizeSpallCellRedPoint(const UserSpall& spall);
	static bool showConsortiumRedPoint();
	static bool showConsortiumRewardRedPoint();
	static bool showConsortiumSponsorRedPoint();
	static bool showAuctionRedPoint();
};
