#pragma once

#include "game/app/DialogView.h"

// The latest attacks on the player's team in the arena. Whoever beat it can be paid back.
class ArenaRecordView : public DialogView {
protected:
	void onStart() override;

private:
	BIND(ArenaRecordView, table, empty)

	Routine updateNewRecords();

	Ref<Grid> table;
	Ref<Node> empty;
};
