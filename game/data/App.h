#pragma once

#include "engine/core/DateTime.h"
#include "engine/reflect/Fields.h"

#include <cstdint>
#include <string>

// Whether a reward of the endless ranking is waiting.
struct EndlessRedPointResult {
	bool rankReward = false;
	FIELDS(EndlessRedPointResult, rankReward)
};

// What the whole game knows about this run.
struct App {
	static constexpr const char* DEFAULT_LANGUAGE = "english";
	static App sharedApp;

	engine::DateTime startTime;        // when the current play period began: at launch or at the last resume
	engine::DateTime onlineRewardTime; // when the wait for the next online reward began
	bool canZhiliao = false;           // the healing offer is open
	bool showEndlessRankRedPoint = false;
	bool rebateLinkEnabled = false;
	bool exchangeLinkEnabled = false;
	bool growthFundEnabled = false;
	bool isApplePaymentLoaded = false; // the observer of store purchases was started in this run
	std::string osVersion;             // for store purchases; unknown here
	std::string idfa;

	static void changeEndlessRedPoint(const EndlessRedPointResult& result);
	static std::string getChannelPlusUserId(); // "000001_7"
};

// The version that the login screen compares with the newest one.
struct CurrentBundleVersion {
	static constexpr const char* version = "1.0.1.0";
	static constexpr std::int32_t versionCode = 1;
};
