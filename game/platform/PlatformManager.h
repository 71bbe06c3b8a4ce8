#pragma once

#include "game/platform/PlatformANYSDK.h"
#include "game/platform/PlatformCHANNEL.h"
#include "game/platform/PlatformVH.h"
#include "game/platform/PlatformZN.h"

// The login platforms, one object of each for the whole run.
class PlatformManager {
public:
	static BasePlatform& currentPlatform() { return getPlatformCHANNEL(); }

	static PlatformVH& getPlatformVh();
	static PlatformZN& getPlatformZN();
	static PlatformCHANNEL& getPlatformCHANNEL();
	static PlatformANYSDK& getPlatformANYSDK();
};
