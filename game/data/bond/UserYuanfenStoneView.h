#pragma once

#include "game/data/bond/UserYuanfenStone.h"
#include "game/data/bond/YuanfenStone.h"
#include "game/data/squad/UserFootballer4Yuanfen.h"

#include <cstdint>
#include <vector>

// A bond stone row with what the bond screens need.
struct UserYuanfenStoneView : UserYuanfenStone {
	bool allOwned = false;                                  // from the query
	std::int32_t quality = 0;                               // from the query
	YuanfenStone yuanfenStone;                              // never read from the database
	std::vector<UserFootballer4Yuanfen> yuanfenFootballers; // never read from the database
	bool selected = false;                                  // chosen on the screen; no column and not sent
	FIELDS_OVER(UserYuanfenStone, UserYuanfenStoneView, allOwned, quality, yuanfenStone, yuanfenFootballers)
};
