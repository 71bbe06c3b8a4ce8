#pragma once

#include "engine/reflect/Fields.h"

#include <cstdint>
#include <string>

// The player's endless-challenge state (carried by the endless replies: home, continue, sweep, sweep completion,
// ranking reward, floor reward).
struct UserEndless {
	std::int64_t id = 0;
	std::int64_t userId = 0;
	std::int32_t currentEndlessIndex = 0; // current floor of the round
	std::string eventType;                // type of the event triggered on the current floor
	std::string eventResult;              // result of the triggered event
	bool matchLose = false;               // the last match of the round was lost
	std::int32_t todayMaxEndlessIndex = 0;
	std::int32_t yesterdayEndlessIndex = 0;  // highest floor reached yesterday
	std::int32_t challengeTimes = 0;         // rounds started today
	std::int64_t yesterdayRanking = 0;       // yesterday's place in the endless ranking
	std::int32_t historyMaxRanking = 0;      // best place ever
	std::int32_t historyMaxEndlessIndex = 0; // highest floor ever
	bool rewardReceive = false;              // the ranking reward for yesterday has been received
	std::int32_t todayBuyTimes = 0;          // continues bought today
	std::int32_t sweepIndexIncrease = 0;     // floors that the running sweep will add
	std::int64_t sweepCompleteSeconds = 0;   // seconds until the running sweep completes
	std::int32_t angerPoint = 0;             // anger meter
	bool roundPass = false;                  // the whole round has been passed
	bool roundSweep = false;                 // the round has already been swept today
	std::int32_t vipSkipCount = 0;           // VIP skips used
	FIELDS(UserEndless, id, userId, currentEndlessIndex, eventType, eventResult, matchLose, todayMaxEndlessIndex,
		yesterdayEndlessIndex, challengeTimes, yesterdayRanking, historyMaxRanking, historyMaxEndlessIndex,
		rewardReceive, todayBuyTimes, sweepIndexIncrease, sweepCompleteSeconds, angerPoint, roundPass, roundSweep,
		vipSkipCount)
};
