#pragma once

#include "engine/reflect/Fields.h"
#include "game/data/player/VipConfig.h"

#include <cstdint>
#include <string>

// The player's progress in the endless challenge: a climb floor by floor, with a few rounds a day.
struct UserEndless {
	std::int64_t id = 0;
	std::int64_t userId = 0;
	std::int32_t currentEndlessIndex = 0; // the floor
	std::string eventType;   // what the player said to the captain, empty for nothing; see EndlessTriggerEvent
	std::string eventResult; // how the captain reacted
	bool matchLose = false;  // the last match was lost; cash lets the round go on
	std::int32_t todayMaxEndlessIndex = 0;
	std::int32_t yesterdayEndlessIndex = 0;
	std::int32_t challengeTimes = 0;   // rounds begun today
	std::int64_t yesterdayRanking = 0; // 0 for none
	std::int32_t historyMaxRanking = 0;
	std::int32_t historyMaxEndlessIndex = 0;
	bool rewardReceive = false;            // for yesterday's place
	std::int32_t todayBuyTimes = 0;        // second chances bought today
	std::int32_t sweepIndexIncrease = 0;   // floors that are being swept
	std::int64_t sweepCompleteSeconds = 0; // until the sweep is done
	std::int32_t angerPoint = 0;
	bool roundPass = false;        // the round reached the top floor
	bool roundSweep = false;       // already swept today
	std::int32_t vipSkipCount = 0; // floors skipped today
	FIELDS(UserEndless, id, userId, currentEndlessIndex, eventType, eventResult, matchLose, todayMaxEndlessIndex,
		yesterdayEndlessIndex, challengeTimes, yesterdayRanking, historyMaxRanking, historyMaxEndlessIndex,
		rewardReceive, todayBuyTimes, sweepIndexIncrease, sweepCompleteSeconds, angerPoint, roundPass, roundSweep,
		vipSkipCount)

	// The floor up to which the player may sweep.
	std::int32_t getCoinSweepCount(const VipConfig& vipConfig) const;
	std::int32_t getCashSweepCount(const VipConfig& vipConfig) const;
	bool isCanGoldSweep(const VipConfig& vipConfig) const { return currentEndlessIndex < getCoinSweepCount(vipConfig); }
	bool isCanCashSweep(const VipConfig& vipConfig) const { return currentEndlessIndex < getCashSweepCount(vipConfig); }

	std::string getTriggerDes() const;
	std::int32_t getRoundChallengeTime() const; // rounds used up today, including the current one once it has begun
	bool hasUnreceivedRankReward() const { return yesterdayRanking > 0 && !rewardReceive; }
};
