#pragma once

#include "game/app/DialogView.h"

// The latest attacks on the player's team in the arena. Whoever beat it can be paid back.
class ArenaRecordView : public DialogView {
protected:
	void onStart() override;

private:
	BIND(ArenaRecordView, table, empty)

	// Goes on when the list is closed at once: then the screen below has counted too early.
	static Routine updateNewRecords(Handlers<> recount);

	Ref<Grid> table;
	Ref<Node> empty;
};
