#pragma once

#include "game/data/squad/FootballerCard.h"

// A card in the handbook, which shows all of them.
struct IllustratedHandbookInfo : FootballerCard {
	bool owned = false; // the player has had it
	FIELDS_OVER(FootballerCard, IllustratedHandbookInfo, owned)
};
