#pragma once

#include "engine/core/Handler.h"

// Line-up and bond stones are changed on the device first, as often as the player likes. Leaving the screen sends what
// came of it to the server. A change that could not be sent is sent the next time.
class SyncUtil {
public:
	using FinishHandler = engine::Handler<>;

	// Calls back once the server has the line-up: at once where it has not changed.
	static void syncTeamFormation(FinishHandler myFinishHandler = {});
	static void syncYuanfen();
};
