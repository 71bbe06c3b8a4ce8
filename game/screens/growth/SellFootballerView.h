#pragma once

#include "game/app/BaseView.h"
#include "game/app/widgets/PaginationGrid.h"
#include "game/screens/growth/SellFootballerCell.h"

#include <cstdint>
#include <vector>

// Sells the footballers that the player ticks, for coins. A box ticks all cheap ones at once.
class SellFootballerView : public BaseView {
public:
	void initView();
	void refreshAfterReload() override;

protected:
	void onStart() override;

private:
	BIND(SellFootballerView, table, cardsAmountLabel, priceLabel, checkBox, confirmButton, cancelButton, emptyMessage)
	HANDLERS(SellFootballerView, clickCheckBox, clickCancel, clickConfirm)

	void choose(std::int64_t id);
	void updateStatus();

	void clickCheckBox();
	void clickCancel();
	void clickConfirm();
	Routine doSell();

	std::vector<UserFootballer4Sell> footballers;
	Ref<PaginationGrid> table;
	Ref<Label> cardsAmountLabel; // footballers and room for them
	Ref<Label> priceLabel;       // of all that are ticked
	Ref<Node> checkBox;          // the tick in the box
	Ref<Button> confirmButton;
	Ref<Button> cancelButton; // clears all ticks
	Ref<Node> emptyMessage;
};
