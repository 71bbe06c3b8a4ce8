#pragma once

#include "game/app/widgets/Countdown.h"
#include "game/data/growth/UserDevilTrain.h"
#include "game/screens/devilTrain/UserFootballerSmallInfoCell.h"

// A footballer in devil training, and how far he is. A tap leads to his training, or collects his meditation's reward.
class DevilTrainCardCell : public Component {
public:
	Handler<> refreshHandler; // a reward was received

	void initMyView(const UserDevilTrain& run);

protected:
	void onCreate() override;

private:
	BIND(DevilTrainCardCell, footballer, status, leftTime, redPoint)
	HANDLERS(DevilTrainCardCell, clickTrainningCard)

	void _initStatusSpriteAndLeftSecond();
	void clickTrainningCard();

	UserDevilTrain userDevilTrain;
	Ref<UserFootballerSmallInfoCell> footballer;
	Ref<Sprite> status;
	Ref<Countdown> leftTime; // of his meditation
	Ref<Node> redPoint;
};
