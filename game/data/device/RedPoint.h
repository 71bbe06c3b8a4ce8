#pragma once

#include "engine/reflect/Fields.h"

// What the badges of the home screen show.
struct RedPoint {
	bool task = false;    // an achievement is completed and not collected
	bool friend_ = false; // something new about friends
	// The bag holds a better piece than the worst that the line-up wears.
	bool uniform = false;
	bool shoe = false;
	bool accessory = false;
	// A reserve is better than the worst of the line-up at that position.
	bool gk = false;
	bool df = false;
	bool mf = false;
	bool fw = false;
	FIELDS(RedPoint, task, friend_, uniform, shoe, accessory, gk, df, mf, fw)
};
