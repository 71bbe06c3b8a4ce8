#pragma once

#include "game/data/squad/FootballerCard.h"

// One configuration card with its collected state.
struct IllustratedHandbookInfo : FootballerCard {
	bool owned = false; // from the query
	FIELDS_OVER(FootballerCard, IllustratedHandbookInfo, owned)
};
