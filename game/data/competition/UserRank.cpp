#include "game/data/competition/UserRank.h"

#include "engine/core/Numbers.h"

std::int32_t UserRank::getSectionLevel(std::int32_t grade) {
	const std::int32_t level = grade % SECTION_LEVEL;
	return level == 0 ? SECTION_LEVEL : level;
}

std::string UserRank::getWinRate() const {
	const std::int64_t matches = winCount + lostCount;
	if (matches == 0) return "0%";
	return engine::fixedText(static_cast<double>(winCount) * 100 / static_cast<double>(matches), 2) + "%";
}
