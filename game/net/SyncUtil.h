#pragma once

#include "engine/core/Handler.h"
#include "engine/core/Routine.h"

#include <cstdint>

// Line-up and bond stones are changed on the device first, as often as the player likes. Leaving the screen sends what
// came of it to the server. A change that could not be sent is sent the next time, also after the game was closed.
class SyncUtil {
public:
	using FinishHandler = engine::Handler<>;

	static void teamFormationChanged();
	static void yuanfenChanged();
	// At that user's login, before his data is loaded: sends what an earlier run of the game has left behind.
	static engine::Routine syncFormerChanges(std::int64_t userId);
	// Calls back once the server has the line-up: at once where it has not changed.
	static void syncTeamFormation(FinishHandler myFinishHandler = {});
	static void syncYuanfen();
};
