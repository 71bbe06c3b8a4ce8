#pragma once

#include "game/app/rewards/RewardRow.h"
#include "game/data/activity/UserActivityDetails.h"
#include "game/net/TypedResponse.h"

#include <string>

// A step of an activity: what it brings, and the button that receives it. Derived cells tell what the step asks for.
class ActivityRewardCell : public Component {
public:
	Handlers<> receiveRewardHandler; // raised once, when the player has received it

	virtual void init(const UserActivityDetails& userActivityDetails);

protected:
	virtual void initButton();
	virtual void clickUnfinished() {}     // where its button leads before the step is reached
	void showWay(const std::string& key); // makes the button lead to where the step can be reached
	virtual void showReceived(const VhDataChangeResponse& answer); // by default, the rewards

	UserActivityDetails userActivityDetails;
	Ref<Button> receiveButton;
	Ref<Label> receiveButtonLabel;

private:
	BIND(ActivityRewardCell, rewards, receiveButton, receiveButtonLabel)
	HANDLERS(ActivityRewardCell, receiveReward)

	Routine receiveReward();

	Ref<RewardRow> rewards;
};
