#pragma once

#include "game/data/reward/RewardDetail.h"
#include "game/data/reward/RewardResult.h"
#include "host/Player.h"

#include <cstdint>
#include <vector>

// Grants what reward packages hold. Returns what the player got, for the screens that show it.
RewardResult grant(Player& player, std::int64_t rewardId); // 0 gives nothing
RewardResult grant(Player& player, const std::vector<RewardDetail>& items);
// The same, but refuses if there is no room in the club for its footballers.
RewardResult grantWithRoom(Player& player, std::int64_t rewardId);

void addProp(Player& player, std::int64_t propId, std::int32_t count); // a negative count takes some away
void addSpalls(Player& player, std::int64_t cardId, std::int32_t count, RewardResult* result = nullptr);
// Adds team experience, and the levels that it reaches with what they bring.
void addExperience(Player& player, std::int64_t exp);
