#pragma once

#include <cstdint>

// The layout "Prefabs/fightCapacityChangeAnimatiion": counts from the old to the new team strength and removes itself.
class FightCapacityChange {
public:
	virtual ~FightCapacityChange() = default;
	virtual void initAnimationView(std::int32_t preCapacity, std::int32_t finalCapacity) = 0;
};
