#pragma once

#include "game/app/DialogView.h"
#include "game/data/campaign/LegendChapterView.h"
#include "game/data/reward/RewardDetail.h"

#include <vector>

// What a chapter's reward box holds. A full one can be emptied here. The caller sets the chapter and the box.
class ChapterRewardView : public DialogView {
public:
	LegendChapterView chapter;
	int rewardIndex = 0; // from 0

	Routine clickReceiveReward();

protected:
	void onStart() override;

private:
	BIND(ChapterRewardView, starsLabel, rewards, receiveButton)
	HANDLERS(ChapterRewardView, clickReceiveReward)

	std::vector<RewardDetail> rows;
	Ref<Label> starsLabel; // stars won, out of those it takes
	Ref<Grid> rewards;
	Ref<Button> receiveButton;
};
