#pragma once

#include "game/data/database/CachObject.h"

#include <cstdint>
#include <string>

// One opponent footballer of the campaign and the endless challenge.
struct TollgateFootballerCard : CachObject {
	std::int64_t id = 0;            // opponent card identifier
	std::string name;               // message key of the name
	std::string position;           // "FW", "MF", "DF" or "GK"
	std::string qualityType;        // quality word, as for FootballerCard
	std::string head;               // appearance
	std::string hair;               // appearance
	std::string eye;                // appearance
	std::string body;               // appearance
	std::string hand;               // appearance
	std::string foot;               // appearance
	std::string sleeve;             // appearance
	std::int64_t skillOneId = 0;    // first skill
	std::int64_t skillOneLevel = 0; // level of the first skill in the match
	std::int64_t skillTwoId = 0;    // second skill
	std::int64_t skillTwoLevel = 0; // level of the second skill in the match
	std::int64_t figureFootballerCardId = 0;
	FIELDS(TollgateFootballerCard, id, name, position, qualityType, head, hair, eye, body, hand, foot, sleeve,
		skillOneId, skillOneLevel, skillTwoId, skillTwoLevel, figureFootballerCardId)
	ALL_SIGNED()

	std::string localizedName() const { return localized(name); }
};
