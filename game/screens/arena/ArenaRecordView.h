#pragma once

#include "game/app/DialogView.h"

// The latest attacks on the player's team in the arena. Defeats can be avenged.
class ArenaRecordView : public DialogView {
protected:
	void onStart() override;

private:
	BIND(ArenaRecordView, table, empty)

	// Finishes even if the list is closed right away: the screen below has then counted too early, and recounts.
	static Routine updateNewRecords(Handlers<> recount);

	Ref<Grid> table;
	Ref<Node> empty;
};
