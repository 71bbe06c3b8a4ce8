#pragma once

#include "game/data/bond/YuanfenStone.h"

#include <cstdint>
#include <string>

// The picture of a bond stone: the stone in the colour of its quality, and on it the sign of its bond, which
// sprites/composed.csv names. `ground` is "stoneBg_" for a stone on its plate and "stone_" for the stone alone.
inline std::string stonePicture(const YuanfenStone& stone, const std::string& ground = "stoneBg_") {
	return ground + std::to_string(stone.quality) + "_" + std::to_string(stone.id);
}

// The sign alone.
inline std::string stoneSign(std::int64_t stoneId) {
	return "bond_" + std::to_string(stoneId);
}
