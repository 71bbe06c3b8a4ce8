#pragma once

#include "game/app/Toolkit.h"

// How far the player is from the next VIP level, by the cash they have bought.
class VipProgress : public Component {
public:
	void refresh();

private:
	BIND(VipProgress, currentVipLabel, nextVipLabel, needCashLabel, progressBar, progressLabel)

	Ref<Label> currentVipLabel;
	Ref<Label> nextVipLabel;
	Ref<Label> needCashLabel;
	Ref<ProgressBar> progressBar;
	Ref<Label> progressLabel;
};
