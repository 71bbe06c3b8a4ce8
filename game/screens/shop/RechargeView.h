#pragma once

#include "game/app/BaseView.h"
#include "game/data/shop/PeriodRechargeCard.h"
#include "game/data/shop/Recharge.h"
#include "game/screens/shop/VipProgress.h"

#include <cstddef>
#include <cstdint>
#include <string>
#include <vector>

// Sells cash in six packages, and a card that brings some every day. The server credits it once the store is paid.
class RechargeView : public BaseView {
public:
	void initView();
	void refreshAfterReload() override { initView(); }

protected:
	void onStart() override;

private:
	static constexpr std::int32_t RECHARGE_TYPE_ONCE = 0, RECHARGE_TYPE_PERIODCARD = 1;

	BIND(RechargeView, vipProgress, periodCard, periodLabels, periodButton, leftDaysLabel, tiers, priceLabels,
		cashLabels, hintLabels)
	HANDLERS(RechargeView, clickRecharge1, clickRecharge2, clickRecharge3, clickRecharge4, clickRecharge5,
		clickRecharge6, clickYueka, clickVip, pay4ZN)

	void clickRecharge1() { _doRecharge(0); }
	void clickRecharge2() { _doRecharge(1); }
	void clickRecharge3() { _doRecharge(2); }
	void clickRecharge4() { _doRecharge(3); }
	void clickRecharge5() { _doRecharge(4); }
	void clickRecharge6() { _doRecharge(5); }
	void clickYueka();
	void clickVip();
	void _doRecharge(std::size_t tier);
	void pay4ZN(); // buys the last choice in a partner's store; for the layout of that partner's edition
	void showPeriodCard();
	void showTiers();
	Routine loadRechargeInfo();

	Ref<VipProgress> vipProgress;
	Ref<Node> periodCard;
	std::vector<Ref<Label>> periodLabels; // what the card brings, in three lines
	Ref<Button> periodButton;
	Ref<Label> leftDaysLabel; // in the button's place while a card runs
	// For each package, the smallest first:
	std::vector<Ref<Button>> tiers;
	std::vector<Ref<Label>> priceLabels, cashLabels, hintLabels;

	std::vector<Recharge> recharges;
	std::vector<PeriodRechargeCard> cards; // only the first is sold
	std::int64_t selectedRechargeId = 0;   // of a package or a card
	std::int32_t selectedRechargeType = RECHARGE_TYPE_ONCE;
};
