#pragma once

#include "game/app/DialogView.h"
#include "game/net/responses/Tollgate.h"

// What a sweep has brought. The caller hands over the server's answer.
class SweepResultView : public DialogView {
public:
	TollgateSweepResponse responseData;

protected:
	void onStart() override;

private:
	BIND(SweepResultView, levelLabel, expBar, emptyHint, expLabel, coinLabel, spiritLabel, rewards)

	Ref<Label> levelLabel;
	Ref<ProgressBar> expBar;
	Ref<Node> emptyHint; // shown if no items were won
	Ref<Label> expLabel, coinLabel, spiritLabel;
	Ref<Grid> rewards;
};
