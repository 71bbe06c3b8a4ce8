#pragma once

#include "game/data/database/CachObject.h"

#include <cstdint>
#include <string>

// A footballer of the opponents in the campaign and in the endless challenge.
struct TollgateFootballerCard : CachObject {
	std::int64_t id = 0;
	std::string name; // message key
	std::string position;
	std::string qualityType;
	// Looks: names of pictures.
	std::string head;
	std::string hair;
	std::string eye;
	std::string body;
	std::string hand;
	std::string foot;
	std::string sleeve;
	std::int64_t skillOneId = 0;
	std::int64_t skillOneLevel = 0; // the level at which he plays it
	std::int64_t skillTwoId = 0;
	std::int64_t skillTwoLevel = 0;
	std::int64_t figureFootballerCardId = 0; // the FootballerCard whose picture stands for him
	FIELDS_APART(TollgateFootballerCard)
	ALL_SIGNED()

	std::string localizedName() const { return localized(name); }
};
