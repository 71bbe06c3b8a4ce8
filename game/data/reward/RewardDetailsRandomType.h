#pragma once

// The qualities of random fragments.
struct RewardDetailsRandomType {
	static constexpr const char* SPALL_RED_WITH_POSITION = "SPALL_RED_WITH_POSITION";
	static constexpr const char* SPALL_PURPLE_WITH_POSITION = "SPALL_PURPLE_WITH_POSITION";
	static constexpr const char* SPALL_ORANGE_WITH_POSITION = "SPALL_ORANGE_WITH_POSITION";
};
