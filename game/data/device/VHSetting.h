#pragma once

#include "game/data/database/CachObject.h"

// The player's switches.
struct VHSetting : CachObject {
	bool musicEffect = false; // sound effects
	bool music = false;
	bool msgNotify = false; // notifications that the phone shows while the game is closed
	FIELDS(VHSetting, musicEffect, music, msgNotify)
	UNSIGNED()

	static VHSetting createInstance(); // everything on
};
