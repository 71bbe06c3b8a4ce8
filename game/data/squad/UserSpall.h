#pragma once

#include "game/data/squad/FootballerCard.h"

#include <cstdint>
#include <optional>

// The player's fragments (spalls) of one card; enough of them make the footballer.
struct UserSpall : CachObject {
	std::int64_t id = 0;
	std::int64_t footballerId = 0; // the FootballerCard
	std::int32_t count = 0;
	std::int32_t fameExp = 0;
	std::int32_t synthetizeCount = 0; // how many make the footballer
	std::int32_t popuLimitCount = 0;  // how many of them common fragments may replace; 0: any number
	FIELDS_APART(UserSpall)
	ALL_SIGNED()

	std::optional<FootballerCard> footballer; // attached by the screens that need it

	// `leftPopu` is the player's common fragments.
	bool canSynthetize(std::int64_t leftPopu) const;
};
