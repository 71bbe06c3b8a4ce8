#pragma once

#include "game/data/player/User.h"
#include "game/data/reward/RewardType.h"

#include <cstdint>
#include <string>

// The player's balance of a currency; null if `type` is none.
inline std::int64_t User::*purseOf(const std::string& type) {
	constexpr struct {
		const char* type;
		std::int64_t User::*purse;
	} purses[] = {
		{RewardType::CASH_COIN, &User::cashCoin},
		{RewardType::COIN, &User::gameCoin},
		{RewardType::SOUL, &User::soul},
		{RewardType::GONGXIAN, &User::gongxian},
		{"CONSORTIUM_EXCHANGE", &User::gongxian}, // another name for it
		{RewardType::POPU, &User::popu},
		{RewardType::HONOR_POINT, &User::honorPoint},
		{RewardType::SPIRIT, &User::spirit},
	};
	for (const auto& entry : purses)
		if (type == entry.type) return entry.purse;
	return nullptr;
}
