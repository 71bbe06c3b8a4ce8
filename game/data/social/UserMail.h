#pragma once

#include "game/data/database/CachObject.h"
#include "game/data/reward/RewardDetail.h"

#include <cstdint>
#include <string>
#include <vector>

// A mail to the player, perhaps with a reward in it.
struct UserMail : CachObject {
	static constexpr const char* NORMAL = "NORMAL";
	static constexpr const char* READED = "READED";
	static constexpr const char* RECEIVED = "RECEIVED";

	std::int64_t id = 0;
	std::int64_t userId = 0;
	std::int64_t mailId = 0;
	std::string sender;
	std::string status; // NORMAL while it is new
	std::string mailTitle;
	std::string mailContent;
	std::int64_t rewardId = 0;               // the Reward in it, 0 for none
	std::string createTimeFormate;           // not shown before
	std::string reserveTimeFormate;          // nor after this
	std::string readOrReceiveTimeFormate;    // empty until then
	bool giftMail = false;                   // its items are CodeRewardDetail rows
	std::vector<RewardDetail> rewardDetails; // come with a new mail
	FIELDS_APART(UserMail)
	ALL_SIGNED()

	bool isRewardMail() const { return rewardId != 0; }
	bool isReaded() const { return status == READED; }
	bool isReceived() const { return status == RECEIVED; }
	bool isMailNotReceive() const { return isRewardMail() && status == NORMAL; } // its reward is waiting
};
