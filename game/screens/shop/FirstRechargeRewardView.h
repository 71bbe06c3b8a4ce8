#pragma once

#include "game/app/BaseView.h"
#include "game/screens/shop/RewardDetail4FirstRechargeCell.h"

#include <vector>

// The present for buying cash for the first time.
class FirstRechargeRewardView : public BaseView {
public:
	void refreshAfterReload() override { initView(); }

protected:
	void onStart() override { initView(); }

private:
	BIND(FirstRechargeRewardView, button, buttonLabel, rewards)
	HANDLERS(FirstRechargeRewardView, clickButton)

	void initView();
	Routine clickButton();

	Ref<Button> button; // collects the present, or leads to the recharge page
	Ref<Label> buttonLabel;
	std::vector<Ref<RewardDetail4FirstRechargeCell>> rewards;
};
