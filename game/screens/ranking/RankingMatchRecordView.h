#pragma once

#include "game/app/DialogView.h"

// The latest attacks on the player's team. Defeats can be avenged.
class RankingMatchRecordView : public DialogView {
protected:
	void onStart() override;

private:
	BIND(RankingMatchRecordView, table, empty)

	// Finishes even if the list is closed right away: the screen below has then counted too early, and recounts.
	static Routine updateNewRecords(Handlers<> recount);

	Ref<Grid> table;
	Ref<Node> empty;
};
