#pragma once

#include "engine/reflect/Fields.h"
#include "game/data/bond/UserYuanfenStone.h"
#include "game/data/equipment/UserEquipment.h"
#include "game/data/shop/UserProp.h"
#include "game/data/squad/UserFootballer.h"
#include "game/data/squad/UserSpall.h"

#include <cstdint>
#include <vector>

// : what one reward gave the player, carried by the replies of the ranking match finish, of receiving an achievement
// reward, of receiving a devil-training meditation reward and of using a prop (gift boxes).
struct RewardResult {
	std::int64_t coin = 0;       // game coins gained
	std::int64_t cashCoin = 0;   // cash coins gained
	std::int64_t honorPoint = 0; // honor points gained
	std::int64_t exp = 0;        // experience gained
	std::int64_t spirit = 0;     // fighting spirit gained
	std::int64_t popu = 0;       // omnipotent fragments gained
	std::int64_t extraCoin = 0;
	std::int64_t extraExp = 0;
	std::int64_t soul = 0;                           // ball soul gained
	std::int64_t will = 0;                           // will gained
	std::vector<UserSpall> spalls;                   // footballer fragments gained
	std::vector<UserFootballer> userFootballers;     // footballers gained
	std::vector<UserProp> userProps;                 // props gained
	std::vector<UserEquipment> userEquipments;       // equipment gained
	std::vector<UserYuanfenStone> userYuanfenStones; // bond stones gained
	FIELDS(RewardResult, coin, cashCoin, honorPoint, exp, spirit, popu, extraCoin, extraExp, soul, will, spalls,
		userFootballers, userProps, userEquipments, userYuanfenStones)
};
