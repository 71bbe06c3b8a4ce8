#pragma once

#include "game/app/DialogView.h"

// The latest attacks on the player's team in the arena. Whoever beat it can be paid back.
class ArenaRecordView : public DialogView {
protected:
	void onStart() override;

private:
	BIND(ArenaRecordView, table, empty)

	static Routine updateNewRecords(); // goes on when the list is closed at once

	Ref<Grid> table;
	Ref<Node> empty;
};
