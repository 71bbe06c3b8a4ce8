#pragma once

#include "game/data/bond/UserYuanfenStone.h"
#include "game/data/bond/YuanfenStone.h"
#include "game/data/squad/UserFootballer4Yuanfen.h"

#include <algorithm>
#include <optional>
#include <vector>

// An owned bond stone as the bond screens show it.
struct UserYuanfenStoneView : UserYuanfenStone {
	bool allOwned = false;    // the player has every footballer of the bond
	std::int32_t quality = 0; // 1 orange, 2 purple, 3 red
	FIELDS_OVER(UserYuanfenStone, UserYuanfenStoneView, allOwned, quality)

	// From `attachBond`
	std::optional<YuanfenStone> yuanfenStone;
	std::vector<UserFootballer4Yuanfen> yuanfenFootballers;
	bool selected = false; // by a screen

	void attachBond(); // reads the stone's kind and its footballers
	bool containsFootballer(std::int64_t footballerId) const {
		return std::ranges::find(yuanfenFootballers, footballerId, &UserFootballer4Yuanfen::footballerId) !=
			yuanfenFootballers.end();
	}
	bool isAllOwned() const { return std::ranges::all_of(yuanfenFootballers, &UserFootballer4Yuanfen::owned); }
	// The player has all its footballers and, if the stone requires it, they all start.
	bool isComplete() const {
		const bool all = yuanfenStone && yuanfenStone->isNeedAllActive();
		return std::ranges::all_of(yuanfenFootballers, [all](const UserFootballer4Yuanfen& footballer) {
			return footballer.owned && (footballer.active || !all);
		});
	}
};
