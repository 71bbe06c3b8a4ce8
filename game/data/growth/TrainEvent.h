#pragma once

#include "game/data/database/CachObject.h"

#include <cstdint>
#include <string>

// What can happen in a training of one attribute.
struct TrainEvent : CachObject {
	std::int64_t id = 0;
	std::string abilityType; // "PHYSICALPOWER", "STRENGTH", "DEFENSE", "TECHNIQUE", "AGILITY" or "FIGHTING"
	std::int32_t begin = 0;  // unused, like the next
	std::int32_t end = 0;
	std::int32_t addPoint = 0; // what the attribute gains
	std::string des1;          // unused
	std::string des2;          // message key
	std::string image;
	FIELDS(TrainEvent, id, abilityType, begin, end, addPoint, des1, des2, image)
	ALL_SIGNED()

	std::string localizedDesc2() const { return localized(des2); }
	std::string getTrainType() const; // the attribute's name
};
