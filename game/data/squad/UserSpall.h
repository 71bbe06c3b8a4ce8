#pragma once

#include "game/data/database/CachObject.h"

#include <cstdint>

// The player's fragments of one footballer card.
struct UserSpall : CachObject {
	std::int64_t id = 0;           // the row's id, assigned by the server
	std::int64_t footballerId = 0; // the card (FootballerCard id) whose fragments these are
	std::int32_t count = 0;        // fragments held
	std::int32_t fameExp = 0;
	std::int32_t synthetizeCount = 0; // fragments needed to synthesise the card
	std::int32_t popuLimitCount = 0;
	FIELDS(UserSpall, id, footballerId, count, fameExp, synthetizeCount, popuLimitCount)
	SIGNED(id, footballerId, count, fameExp, synthetizeCount, popuLimitCount)
};
