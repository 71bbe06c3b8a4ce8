#pragma once

#include "game/app/DialogView.h"

// The latest attacks on the player's team. Whoever beat it can be paid back.
class RankingMatchRecordView : public DialogView {
protected:
	void onStart() override;

private:
	BIND(RankingMatchRecordView, table, empty)

	// Goes on when the list is closed at once: then the screen below has counted too early.
	static Routine updateNewRecords(Handlers<> recount);

	Ref<Grid> table;
	Ref<Node> empty;
};
