#pragma once

#include "game/data/database/CachObject.h"

#include <cstdint>
#include <string>

// One event that an attribute training can yield.
struct TrainEvent : CachObject {
	std::int64_t id = 0;
	std::string abilityType; // the trained attribute
	std::int32_t begin = 0;
	std::int32_t end = 0;
	std::int32_t addPoint = 0; // points added to the attribute, shown as "+" and the number
	std::string des1;
	std::string des2;  // message key of the event text (localizedDesc2)
	std::string image; // picture name, loaded from the resource folder "VH-Atlas/trainChahua/"
	FIELDS(TrainEvent, id, abilityType, begin, end, addPoint, des1, des2, image)
	ALL_SIGNED()
};
