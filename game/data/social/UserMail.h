#pragma once

#include "game/data/database/CachObject.h"
#include "game/data/reward/RewardDetail.h"

#include <cstdint>
#include <string>
#include <vector>

// One mail of the player.
struct UserMail : CachObject {
	std::int64_t id = 0; // mail id given by the server
	std::int64_t userId = 0;
	std::int64_t mailId = 0; // set by the server
	std::string sender;      // sender shown in the mail
	std::string status;      // "NORMAL" (new)
	std::string mailTitle;
	std::string mailContent;              // body text
	std::int64_t rewardId = 0;            // attached reward
	std::string createTimeFormate;        // when the mail becomes visible
	std::string reserveTimeFormate;       // when the mail expires
	std::string readOrReceiveTimeFormate; // when the mail was read or its attachment received
	bool giftMail = false;
	std::vector<RewardDetail> rewardDetails; // of the attached reward; they go to the tables of rewards
	FIELDS(UserMail, id, userId, mailId, sender, status, mailTitle, mailContent, rewardId, createTimeFormate,
		reserveTimeFormate, readOrReceiveTimeFormate, giftMail, rewardDetails)
	ALL_SIGNED()
};
