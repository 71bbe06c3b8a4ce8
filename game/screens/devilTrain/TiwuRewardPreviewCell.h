#pragma once

#include "game/data/growth/DevilTrain.h"
#include "game/screens/devilTrain/TiwuRewardDetailCell.h"

#include <cstdint>
#include <vector>

// What meditating at one gate brings.
class TiwuRewardPreviewCell : public Component {
public:
	void initCell(const DevilTrain& gate, bool isCurrentTollgate, std::int64_t footballerId);

private:
	BIND(TiwuRewardPreviewCell, tollgateLabel, tiwuTimeLabel, bg, rewards)

	Ref<Label> tollgateLabel;
	Ref<Label> tiwuTimeLabel;
	Ref<Sprite> bg;
	std::vector<Ref<TiwuRewardDetailCell>> rewards;
};
