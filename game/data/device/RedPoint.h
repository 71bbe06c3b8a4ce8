#pragma once

#include "engine/reflect/Fields.h"

// The combined badge flags of the home screen.
struct RedPoint {
	bool task = false;    // some achievement is completed and not yet collected
	bool friend_ = false;  // the player record's friendUpdate flag
	bool uniform = false; // a better uniform lies in the bag than one worn by the lineup
	bool shoe = false;
	bool accessory = false;
	bool gk = false; // a better goalkeeper card lies outside the lineup than one in it
	bool df = false;
	bool mf = false;
	bool fw = false;
	FIELDS(RedPoint, task, friend_, uniform, shoe, accessory, gk, df, mf, fw)
};
