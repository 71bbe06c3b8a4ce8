#pragma once

#include "game/data/database/CachObject.h"

#include <cstdint>
#include <string>

// An article of the honour shop, paid with honour points.
struct HonorShopItem : CachObject {
	static constexpr const char* TYPE_SPALL = "SPALL";
	static constexpr const char* TYPE_OMNIPOTENT_SPALL = "OMNIPOTENT_SPALL"; // common fragments
	static constexpr const char* TYPE_PROP = "PROP";
	static constexpr const char* TYPE_FOOTBALLER = "FOOTBALLER";

	std::int64_t id = 0;
	std::int64_t linkId = 0; // the FootballerCard or the Prop
	std::string type;
	std::int32_t price = 0;
	std::string itemName; // message keys
	std::string des;
	std::int32_t count = 0; // what one purchase brings
	FIELDS(HonorShopItem, id, linkId, type, price, itemName, des, count)
	ALL_SIGNED()

	std::string localizedItemName() const { return localized(itemName); }
	std::string localizedDes() const { return localized(des); }
};
