#pragma once

#include "game/app/DialogView.h"
#include "game/net/responses/Tollgate.h"

// What a sweep has brought. Whoever opens it hands over the answer.
class SweepResultView : public DialogView {
public:
	TollgateSweepResponse responseData;

protected:
	void onStart() override;

private:
	BIND(SweepResultView, levelLabel, expBar, emptyHint, expLabel, coinLabel, spiritLabel, rewards)

	Ref<Label> levelLabel;
	Ref<ProgressBar> expBar;
	Ref<Node> emptyHint; // stands in place of things won
	Ref<Label> expLabel, coinLabel, spiritLabel;
	Ref<Grid> rewards;
};
