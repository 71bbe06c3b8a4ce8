#pragma once

#include "game/data/database/CachObject.h"

#include <cstdint>
#include <string>

// One kind of bond stone.
struct YuanfenStone : CachObject {
	std::int64_t id = 0;               // stone identifier
	std::string name;                  // message key of the name
	std::int32_t quality = 0;          // 1 orange, 2 purple, 3 red
	std::int32_t condition = 0;        // 1
	std::int64_t baseAttribute = 0;    // the YuanfenAttribute that an active stone always gives
	std::int64_t specialAttribute = 0; // the YuanfenAttribute given in addition when the stone's condition is met
	std::string tip;                   // message key of the stone's tip
	FIELDS(YuanfenStone, id, name, quality, condition, baseAttribute, specialAttribute, tip)
	ALL_SIGNED()

	bool isNeedAllActive() const {
		return condition == 1;
	} // the special attribute needs all its footballers in the line-up
	std::string localizedName() const { return localized(name); }
	std::string localizedTip() const { return localized(tip); }
};
