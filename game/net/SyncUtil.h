#pragma once

#include "engine/core/Handler.h"

// Line-up and bond stones are changed on the device first, as often as the player likes. They wait in the `Outbox`, and
// leaving the screen sends them.
class SyncUtil {
public:
	using FinishHandler = engine::Handler<>;

	// After each change.
	static void teamFormationChanged();
	static void yuanfenChanged();
	// Calls back once the server has the line-up, or at once if it hasn't changed.
	static void syncTeamFormation(FinishHandler myFinishHandler = {});
	static void syncYuanfen();
	static bool isTeamFormationUnsent(); // until it is sent, the server reports the old one
	// Moves what an older version of the game has left unsent into the `Outbox`. Runs at the start, before newer tables
	// replace the player's.
	static void takeOverFormerChanges();
};
