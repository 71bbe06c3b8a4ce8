#pragma once

#include "game/app/Toolkit.h"
#include "game/app/rewards/RewardRow.h"
#include "game/data/player/UserVipInfo.h"

#include <cstdint>
#include <optional>

// A VIP level: what it allows, and its pack, which is sold once to those who have reached it.
class RechargeRewardCell : public Component {
public:
	UserVipInfo info;
	std::optional<std::int32_t> currentDiscount; // the lower price, while an activity offers it
	Handlers<RechargeRewardCell&> buy;

	void initCell();
	std::int32_t price() const { return currentDiscount.value_or(info.rewardPrice); }

private:
	BIND(RechargeRewardCell, packTitle, rightsTitle, description, rewards, buyButton, priceLabel, priceIcon,
		discountBadge)
	HANDLERS(RechargeRewardCell, clickBuy)

	void clickBuy() { buy(*this); }

	Ref<Label> packTitle;
	Ref<Label> rightsTitle;
	Ref<Label> description;
	Ref<RewardRow> rewards;
	Ref<Button> buyButton;
	Ref<Label> priceLabel;
	Ref<Node> priceIcon;
	Ref<Node> discountBadge;
};
