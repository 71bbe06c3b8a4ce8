#pragma once

#include "game/app/DialogView.h"
#include "game/app/roles/PurchaseDialog.h"
#include "game/app/widgets/AmountPicker.h"
#include "game/data/competition/UserArenaWithRank.h"

#include "engine/core/DateTime.h"
#include "engine/http/Address.h"

#include <cstdint>
#include <optional>
#include <string>

// Buys several of one thing for cash: a prop, more plays of a tollgate, more trainings. Each purchase of a day may cost
// more than the one before, and the VIP level may limit their number. Only the server knows how many props are left.
class PopBuyView : public DialogView, public PurchaseDialog {
public:
	void preinit4BuyProp(std::int64_t propId) override;
	void preinit4BuyTollgateChance(std::int64_t tollgateId, Handler<> bought) override;
	void preinit4BuyTrainChance(Handler<> bought) override;
	void preinit4BuyArenaChance(const UserArenaWithRank& userArena, Handler<const UserArenaWithRank&> bought) override;
	void preinit4BuyConsortiumTaskTimes(Handler<> bought) override;
	void refreshAfterReload() override;

private:
	BIND(PopBuyView, titleLabel, amount, unitPriceLabel, totalPriceLabel, vipLimitLabel, errorLabel, confirmButton)
	HANDLERS(PopBuyView, clickConfirmBuy)

	struct Offer {
		std::string title;
		std::string ladder;      // of prices that rise over a day
		std::int32_t price = 0;  // without a ladder
		std::int32_t bought = 0; // today
		std::optional<std::int32_t> dailyLimit;

		std::string url;
		std::string countField = "count";
		bool isArena = false;      // which has an answer of its own
		engine::FormFields fields; // besides the count

		std::string spentOn;        // as the statistics name it
		std::int32_t spentFrom = 1; // and the kind of place
		bool reportsUnits = false;  // each unit with its own price
	};
	void begin(Offer offer);
	void initView();
	// The price of a unit of this purchase, counted from 1. None: it isn't for sale.
	std::optional<std::int64_t> getUnitPrice(std::int32_t unit) const;

	std::int32_t chosen() const { return std::int32_t(amount->amount()); }
	void showTotal();
	Routine clickConfirmBuy();
	void close();
	void submitRecords() const;

	Ref<Label> titleLabel;
	Ref<AmountPicker> amount;
	Ref<Label> unitPriceLabel; // of the last unit
	Ref<Label> totalPriceLabel;
	Ref<Label> vipLimitLabel;
	Ref<Label> errorLabel;
	Ref<Button> confirmButton;

	Offer offer;
	engine::DateTime day; // that the offer is for
	std::int64_t totalPrice = 0;
	Handler<> onBuySuccessCallback;
	Handler<const UserArenaWithRank&> onBuySuccessCallback2;
};
