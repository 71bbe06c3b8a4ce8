#pragma once

#include "game/data/database/CachObject.h"

#include <cstdint>
#include <string>

// One article of the honour shop.
struct HonorShopItem : CachObject {
	std::int64_t id = 0;
	std::int64_t linkId = 0; // id of the item sold
	std::string type;        // "SPALL", "OMNIPOTENT_SPALL", "PROP" or "FOOTBALLER"
	std::int32_t price = 0;
	std::string itemName;   // message key of the article's name
	std::string des;        // message key of the article's description
	std::int32_t count = 0; // quantity of the item in one article, shown on the cell
	FIELDS(HonorShopItem, id, linkId, type, price, itemName, des, count)
	ALL_SIGNED()

	std::string localizedItemName() const { return localized(itemName); }
	std::string localizedDes() const { return localized(des); }
};
