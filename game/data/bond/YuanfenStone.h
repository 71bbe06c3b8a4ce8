#pragma once

#include "game/data/database/CachObject.h"

#include <cstdint>
#include <string>

// A kind of bond stone. It ties some footballers together and strengthens a team that has them.
struct YuanfenStone : CachObject {
	static constexpr std::int32_t QUALITY_ORANGE = 1;
	static constexpr std::int32_t QUALITY_PURPLE = 2;
	static constexpr std::int32_t QUALITY_RED = 3;

	std::int64_t id = 0;
	std::string name; // message key
	std::int32_t quality = 0;
	std::int32_t condition = 0;        // 1: the special attribute needs all its footballers in the team
	std::int64_t baseAttribute = 0;    // the YuanfenAttribute that it always gives
	std::int64_t specialAttribute = 0; // and the one that a complete bond adds
	std::string tip;                   // message key
	FIELDS(YuanfenStone, id, name, quality, condition, baseAttribute, specialAttribute, tip)
	ALL_SIGNED()

	bool isNeedAllActive() const { return condition == 1; }
	std::string localizedName() const { return localized(name); }
	std::string localizedTip() const { return localized(tip); }
};
