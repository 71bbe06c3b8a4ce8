#pragma once

#include "game/data/database/CachObject.h"

// The player's switches.
struct VHSetting : CachObject {
	bool musicEffect = false; // sound effects on
	bool music = false;       // background music on
	bool msgNotify = false;   // local notifications on
	FIELDS(VHSetting, musicEffect, music, msgNotify)
	UNSIGNED()
};
