#pragma once

#include "game/app/activities/TimedActivityView.h"
#include "game/app/rewards/RewardRow.h"
#include "game/data/activity/ActivityDetails4VipDiscount.h"
#include "game/data/player/UserVipInfo.h"

// The pack of a VIP level at its reduced price.
class VipDiscountCell : public Component {
public:
	Handlers<VipDiscountCell&> buyHandler;
	Handlers<> rechargeHandler; // the player wants to buy cash

	void init(const ActivityDetails4VipDiscount& discount);
	void initCell(); // from the player's current data

	ActivityDetails4VipDiscount vipDiscount;
	UserVipInfo userVipInfo;

private:
	BIND(VipDiscountCell, nameLabel, tipLabel, rewards, oldPriceLabel, newPriceLabel, buyButton, rechargeButton,
		undoButton)
	HANDLERS(VipDiscountCell, clickBuy, clickRecharge)

	void clickBuy() { buyHandler(*this); }
	void clickRecharge() { rechargeHandler(); }

	Ref<Label> nameLabel, tipLabel;
	Ref<RewardRow> rewards;
	Ref<Label> oldPriceLabel, newPriceLabel;
	Ref<Node> buyButton, rechargeButton, undoButton; // one of them is shown
};

// VIP packs that cost less while the activity runs.
class VipDiscountView : public TimedActivityView {
protected:
	void refreshTable() override;

private:
	BIND(VipDiscountView, table)

	void askToBuy(VipDiscountCell& cell);
	void gotoRecharge();
	void doBuyReward() { start("buyReward", buyReward()); }
	Routine buyReward();

	Ref<Grid> table;
	std::int64_t askedRecord = 0; // what the open question is about
};
