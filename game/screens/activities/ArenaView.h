#pragma once

#include "game/app/activities/ActivityRewardCell.h"
#include "game/app/activities/ActivityStepsView.h"

// Rewards for matches won in the arena while the activity runs.
class ArenaView : public ActivityStepsView {
protected:
	void refreshTable() override;
	std::vector<UserActivityDetails> steps() const override; // in their own order

private:
	BIND(ArenaView, totalWinLabel)

	Ref<Label> totalWinLabel;
};

// A number of wins, and what it brings. Until then the button leads to the arena.
class ArenaCell : public ActivityRewardCell {
public:
	void init(const UserActivityDetails& details) override;

protected:
	void initButton() override;
	void clickUnfinished() override;

private:
	BIND(ArenaCell, titleLabel, nameLabel, imageSprite)
	HANDLERS(ArenaCell, clickDetails)

	void clickDetails();

	Ref<Label> titleLabel;
	Ref<Label> nameLabel; // of the reward
	Ref<Sprite> imageSprite;
};
