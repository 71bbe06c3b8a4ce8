#pragma once

#include "game/app/Toolkit.h"
#include "game/app/widgets/ValueBar.h"
#include "game/data/task/UserAchievement.h"

// An achievement: how far the player is, and what it brings.
class AchievementCell : public Component {
public:
	Handlers<const UserAchievement&> rewardHandler; // the player collects its reward

	void initCell(const UserAchievement& userAchievement);

private:
	BIND(AchievementCell, completeObject, nameLabel, descLabel, currentLabel, currentSlider, rewardSprite, rewardLabel,
		rewardButton, doingButton, receivedButton)
	HANDLERS(AchievementCell, clickReward)

	void showProgress(const Achievement& achievement);
	void showReward(const Achievement& achievement);
	void clickReward() { rewardHandler(userAchievement); }

	UserAchievement userAchievement;
	Ref<Node> completeObject;
	Ref<Label> nameLabel;
	Ref<Label> descLabel;
	Ref<Label> currentLabel; // the best place so far, where no count makes sense
	Ref<ValueBar> currentSlider;
	Ref<Sprite> rewardSprite;
	Ref<Label> rewardLabel;
	// One of them is shown.
	Ref<Node> rewardButton, doingButton, receivedButton;
};
