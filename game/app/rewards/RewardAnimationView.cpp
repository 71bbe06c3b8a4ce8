#include "game/app/rewards/RewardAnimationView.h"

#include "game/app/rewards/RewardDetailCell.h"
#include "game/app/widgets/AnimationReardDetailCellController.h"

#include <algorithm>

void RewardAnimationView::init(std::vector<RewardDetail> rewardDetails, float delay) {
	this->rewardDetails = std::move(rewardDetails);
	this->delay = delay;
	clickTimes = 0;
}

void RewardAnimationView::onStart() {
	start("show", show());
}

Routine RewardAnimationView::show() {
	if (!rewardDetails.empty()) {
		fitIn();
		co_await seconds(delay);
		title->setActive(true);
		co_await seconds(0.3);
		for (std::size_t index = 0; index < rewardDetails.size(); ++index) {
			addCell(index);
			if (clickTimes == 0) co_await seconds(0.2);
		}
	}
	co_await seconds(2);
	if (clickTimes <= CLICK_TIMES_ONCE) _clickClose();
}

// Makes the cells as large as there is room for, in the middle of the screen.
void RewardAnimationView::fitIn() {
	constexpr float largest = 1.35f, room = 440;
	const float rows = float((rewardDetails.size() + normalLineCount - 1) / normalLineCount);
	const float scale = std::min(largest, room / (rows * CELL_HEIGHT));
	rewardObject->setScale(scale);
	Vec3 place = rewardObject->position();
	place.y += (rows - 1) / 2 * CELL_HEIGHT * scale;
	rewardObject->setPosition(place);
}

// Rows of four, each centred.
void RewardAnimationView::addCell(std::size_t index) {
	const std::size_t row = index / normalLineCount, column = index % normalLineCount;
	const std::size_t inRow = std::min<std::size_t>(rewardDetails.size() - row * normalLineCount, normalLineCount);
	Node& cell = Layout::create("Prefabs/animationRewardDetailCell", rewardObject.get());
	cell.setPosition({(float(column) + 0.5f - float(inRow) / 2) * CELL_WIDTH, -CELL_HEIGHT * float(row), 1});
	cell.getBelow<RewardDetailCell>()->initCell(rewardDetails[index]);
	cell.get<AnimationReardDetailCellController>()->initMyController(clickTimes > 0);
}

void RewardAnimationView::skip() {
	if (clickTimes > CLICK_TIMES_TWICE) return;
	++clickTimes;
	if (clickTimes == CLICK_TIMES_ONCE)
		for (auto* cell : rewardObject->getAllBelow<AnimationReardDetailCellController>()) cell->skipMyAnimation();
	else if (clickTimes == CLICK_TIMES_TWICE)
		_clickClose();
}
