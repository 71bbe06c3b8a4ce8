#pragma once

#include "game/app/DialogView.h"
#include "game/app/rewards/RewardRow.h"
#include "game/data/task/SevenDayLogin.h"

// Presents for the first days on which the player logs in.
class SevenDayLoginView : public DialogView {
public:
	void refreshAfterReload() override { initView(); }

protected:
	void onStart() override { initView(); }

private:
	void initView();

	BIND(SevenDayLoginView, grid, scrollView)

	Ref<Grid> grid;
	Ref<ScrollView> scrollView;
};

class SevenDayLoginRewardCell : public Component {
public:
	void init(bool isReward, bool isReceived, const SevenDayLogin& sevenDayLogin);

private:
	BIND(SevenDayLoginRewardCell, dayLabel, receiveButton, receiveButtonLabel, notCompleteObj, rewards)
	HANDLERS(SevenDayLoginRewardCell, clickReceiveReward)

	void initButton(bool isReceived);
	Routine clickReceiveReward();

	SevenDayLogin sevenDayLogin;
	Ref<Label> dayLabel;
	Ref<Button> receiveButton;
	Ref<Label> receiveButtonLabel;
	Ref<Node> notCompleteObj; // in the button's place while the day is still to come
	Ref<RewardRow> rewards;
};
