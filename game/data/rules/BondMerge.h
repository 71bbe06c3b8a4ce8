#pragma once

#include "engine/core/Numbers.h"
#include "game/data/bond/YuanfenConfig.h"
#include "game/data/bond/YuanfenStone.h"

#include <algorithm>
#include <cstdint>
#include <optional>
#include <vector>

// What merging bond stones costs, and the chance of each result in percent. The best result is tried first, each lesser
// one only if those above it failed; no chance exceeds 100.
struct BondMerge {
	std::int32_t orange = 0, purple = 0, red = 0;
	std::int64_t needCoin = 0;

	std::int32_t failure() const { return 100 - orange - purple - red; }
	// The quality of the new stone for a draw from 1 to 100; none if the merge fails.
	std::optional<std::int32_t> resultOf(std::int64_t draw) const {
		if (draw <= orange) return YuanfenStone::QUALITY_ORANGE;
		if (draw <= orange + purple) return YuanfenStone::QUALITY_PURPLE;
		if (draw <= orange + purple + red) return YuanfenStone::QUALITY_RED;
		return std::nullopt;
	}
};

// Takes the row of each stone's quality.
inline BondMerge bondMerge(const std::vector<YuanfenConfig>& stones) {
	BondMerge sum;
	for (const YuanfenConfig& stone : stones) {
		sum.orange += stone.orange;
		sum.purple += stone.purple;
		sum.red += stone.red;
		sum.needCoin += stone.needCoin;
	}
	const auto chance = [](std::int32_t percent) { return static_cast<float>(std::min(percent, 100)) / 100; };
	const float orange = chance(sum.orange);
	const float purple = (1 - orange) * chance(sum.purple);
	const float red = chance(sum.red) * ((1 - orange) * (1 - chance(sum.purple)));
	const auto percent = [](float chance) { return engine::roundNearest(chance * 100); };
	return {percent(orange), percent(purple), percent(red), sum.needCoin};
}
