#pragma once

#include "game/app/rewards/RewardDetailCell.h"
#include "game/net/Answer.h"
#include "game/net/responses/Rewards.h"

#include <string>

// One day of signing in: the player signs today's, and can make up for a missed one with cash.
class DaySignRewardCell : public Component {
public:
	Handlers<> refreshHandler; // raised once, when the days have changed

	void initCell(const UserSign& userSign, int index, int currentRoundDay);

private:
	BIND(DaySignRewardCell, focus, dayLabel, rewardDetailCell, signButton, signButtonLabel, topLeftLabel, topLeftBg)
	HANDLERS(DaySignRewardCell, clickSign)

	void initButton();
	void showVip();
	void clickSign();
	void replenish();
	Routine finish(Answer<VhDataChangeResponse> answer, std::string failure);

	UserSign userSign;
	int index = 0; // from 0
	int currentRoundDay = 0;
	Ref<Node> focus; // marks today
	Ref<Label> dayLabel;
	Ref<RewardDetailCell> rewardDetailCell;
	Ref<Button> signButton;
	Ref<Label> signButtonLabel; // stays when the button is hidden
	Ref<Label> topLeftLabel;    // from which VIP level on the day counts double
	Ref<Node> topLeftBg;
};
