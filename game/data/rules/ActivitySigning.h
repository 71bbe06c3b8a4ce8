#pragma once

#include "game/data/activity/Activity.h"

#include <cstdint>

// Signing in on each day of an activity. A day that was missed can be bought.
struct ActivitySigning {
	static constexpr std::int32_t PATCH_SIGN_COST = 200; // cash

	// Counted from 1.
	static std::int64_t dayOf(const Activity& activity, engine::DateTime now) {
		return std::int64_t((now - activity.startDateTime) / 86400) + 1;
	}
};
