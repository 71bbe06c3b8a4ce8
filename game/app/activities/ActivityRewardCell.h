#pragma once

#include "game/app/rewards/RewardRow.h"
#include "game/data/activity/UserActivityDetails.h"
#include "game/net/TypedResponse.h"

#include <string>

// A step of an activity: what it brings, and the button that receives it. Those that derive from it tell what the step
// asks for.
class ActivityRewardCell : public Component {
public:
	Handlers<> receiveRewardHandler; // raised once, when the player has received it

	virtual void init(const UserActivityDetails& userActivityDetails);

protected:
	virtual void initButton();
	virtual void clickUnfinished() {}     // where its button leads before the step is reached
	void showWay(const std::string& key); // before the step is reached, a button that leads to where it can be
	virtual void showReceived(const VhDataChangeResponse& answer); // the rewards, unless it says otherwise

	UserActivityDetails userActivityDetails;
	Ref<Button> receiveButton;
	Ref<Label> receiveButtonLabel;

private:
	BIND(ActivityRewardCell, rewards, receiveButton, receiveButtonLabel)
	HANDLERS(ActivityRewardCell, receiveReward)

	Routine receiveReward();

	Ref<RewardRow> rewards;
};
