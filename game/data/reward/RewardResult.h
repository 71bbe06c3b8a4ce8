#pragma once

#include "engine/reflect/Fields.h"
#include "game/data/bond/UserYuanfenStone.h"
#include "game/data/equipment/UserEquipment.h"
#include "game/data/shop/UserProp.h"
#include "game/data/squad/UserFootballer.h"
#include "game/data/squad/UserSpall.h"

#include <cstdint>
#include <vector>

// What a reward has brought. The things themselves arrive with the change of the player's data.
struct RewardResult {
	std::int64_t coin = 0;
	std::int64_t cashCoin = 0;
	std::int64_t honorPoint = 0;
	std::int64_t exp = 0;
	std::int64_t spirit = 0;
	std::int64_t popu = 0; // common fragments
	std::int64_t extraCoin = 0;
	std::int64_t extraExp = 0;
	std::int64_t soul = 0;
	std::int64_t will = 0;
	std::vector<UserSpall> spalls;
	std::vector<UserFootballer> userFootballers;
	std::vector<UserProp> userProps;
	std::vector<UserEquipment> userEquipments;
	std::vector<UserYuanfenStone> userYuanfenStones;
	FIELDS_APART(RewardResult)
};
