#pragma once

#include "game/app/DialogView.h"
#include "game/app/widgets/AmountPicker.h"
#include "game/app/widgets/Price.h"
#include "game/data/shop/CashShopItem.h"
#include "game/data/shop/UserCashShopItem.h"

#include <cstdint>
#include <optional>

// Asks how many of an article of the cash shop the player wants, within what they may still buy.
class CashShopBuyView : public DialogView {
public:
	void sell(const CashShopItem& article);
	void refreshAfterReload() override;

private:
	BIND(CashShopBuyView, title, amount, price, limitLabel, warningLabel)
	HANDLERS(CashShopBuyView, buyItems)

	void initView();
	std::int64_t remaining() const;
	void tellNoMoreRoom();
	std::string limitText(std::int64_t left) const;
	std::optional<std::int64_t> total() const;
	void showTotal();
	Routine buyItems();
	void submitRecords(std::int32_t count) const;

	Ref<Label> title;
	Ref<AmountPicker> amount;
	Ref<Price> price; // for all of them
	Ref<Label> limitLabel;
	Ref<Label> warningLabel; // too little money

	CashShopItem item;
	UserCashShopItem bought; // so far
};
