#pragma once

#include "game/app/activities/TimedActivityView.h"
#include "game/app/rewards/RewardRow.h"
#include "game/data/activity/ActivityDetails4VipDiscount.h"
#include "game/data/player/UserVipInfo.h"

// The pack of a VIP level at its lower price.
class VipDiscountCell : public Component {
public:
	Handlers<VipDiscountCell&> buyHandler;
	Handlers<> rechargeHandler; // the player has been where cash is bought

	void init(const ActivityDetails4VipDiscount& discount);
	void initCell(); // as the player's data are now

	ActivityDetails4VipDiscount vipDiscount;
	UserVipInfo userVipInfo;

private:
	BIND(VipDiscountCell, nameLabel, tipLabel, rewards, oldPriceLabel, newPriceLabel, buyButton, rechargeButton,
		undoButton)
	HANDLERS(VipDiscountCell, clickBuy, clickRecharge)

	void clickBuy();
	void clickRecharge();
	void buy() { buyHandler(*this); }
	void refreshAll() { rechargeHandler(); }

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

	void doBuyReward(VipDiscountCell& cell) { start("buyReward", buyReward(cell)); }
	Routine buyReward(VipDiscountCell& cell);

	Ref<Grid> table;
};
