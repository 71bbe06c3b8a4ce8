#include "game/data/reward/RewardResult.h"

FIELDS_OF(RewardResult, coin, cashCoin, honorPoint, exp, spirit, popu, extraCoin, extraExp, soul, will, spalls,
	userFootballers, userProps, userEquipments, userYuanfenStones)
