#pragma once

#include "game/data/shop/Prop.h"

#include <cstdint>
#include <optional>
#include <string>

// The player's stack of one prop.
struct UserProp : CachObject {
	std::int64_t id = 0;
	std::int64_t userId = 0;
	std::int64_t propId = 0;
	std::int32_t count = 0;
	std::string name; // message key, like the next
	std::string des;
	std::int64_t sellPrice = 0;
	bool showInPropList = false;
	std::string type; // of the Prop
	bool canUse = false;
	std::int32_t useLevel = 0;
	FIELDS_APART(UserProp)
	ALL_SIGNED()

	std::optional<Prop> prop; // attached by the screens that need it

	std::string localizedName() const { return localized(name); }
	std::string localizedDes() const { return localized(des); }
	std::int32_t getTodayBuyedTimes() const; // in the cash shop
};
