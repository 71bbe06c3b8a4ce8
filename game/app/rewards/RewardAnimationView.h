#pragma once

#include "game/app/DialogView.h"
#include "game/data/reward/RewardDetail.h"

// The popup of what the player has received, cell after cell. A tap shows the rest at once, a second one closes it.
class RewardAnimationView : public DialogView {
public:
	static constexpr float CELL_WIDTH = 200;
	static constexpr float CELL_HEIGHT = 160;
	static constexpr int normalLineCount = 4; // cells in a row

	void init(std::vector<RewardDetail> rewardDetails, float delay);
	void skip();

protected:
	void onStart() override;

private:
	static constexpr int CLICK_TIMES_ONCE = 1;
	static constexpr int CLICK_TIMES_TWICE = 2;

	BIND(RewardAnimationView, title, rewardObject)
	HANDLERS(RewardAnimationView, skip)

	Routine show();
	void fitIn();
	void addCell(std::size_t index);

	Ref<Node> title;
	Ref<Node> rewardObject; // parent of the cells
	std::vector<RewardDetail> rewardDetails;
	float delay = 0; // seconds before anything shows
	int clickTimes = 0;
};
