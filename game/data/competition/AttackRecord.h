#pragma once

#include "engine/core/InterfaceText.h"
#include "game/data/database/CachObject.h"

#include <string>

// What the records of the attacks on the player's team have in common.
struct AttackRecord : CachObject {
	static constexpr const char* TYPE_REVENGE = "REVENGE";
	static constexpr const char* STATUS_FIGHT = "FIGHT"; // revenge is possible
	static constexpr const char* STATUS_REVENGING = "REVENGING";
	static constexpr const char* STATUS_REVENGE_SUCCESS = "REVENGE_SUCCESS";
	static constexpr const char* STATUS_REVENGE_FAILD = "REVENGE_FAILD";

	static constexpr engine::InterfaceText ONE_MINUTE{"common.time.1.min"};
	static constexpr engine::InterfaceText FIVE_MINUTES{"common.time.5.mins"};
	static constexpr engine::InterfaceText THIRTY_MINUTES{"common.time.30.mins"};
	static constexpr engine::InterfaceText ONE_HOURS{"common.time.1.hour"};
	static constexpr engine::InterfaceText FIVE_HOURSS{"common.time.5.hours"};
	static constexpr engine::InterfaceText ONE_DAY{"common.time.1.day"};
	static constexpr engine::InterfaceText TWO_DAYS{"common.time.2.days"};
	static constexpr engine::InterfaceText PRE{"common.time.pre"}; // "ago"

protected:
	// How long ago that was, roughly, by the device's clock.
	static std::string timeSince(const std::string& createTime);
};
