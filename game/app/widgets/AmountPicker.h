#pragma once

#include "game/app/Toolkit.h"

#include <cstdint>

// Chooses how many. Minus and plus run on while they are held, faster and faster.
//
//	<include id="amount" file="Prefabs/common/amountPicker" at="0 120"/>
//	amount->setRange(1, owned);
//	amount->change.add({this, &SellView::showPrice});
class AmountPicker : public Component {
public:
	void setRange(std::int64_t least, std::int64_t most); // the amount moves into it
	void choose(std::int64_t amount);
	std::int64_t amount() const { return chosen; }
	Actions change;

private:
	BIND(AmountPicker, number, minus, plus, most)
	HANDLERS(AmountPicker, holdMinus, holdPlus, letGo, chooseMost)

	void holdMinus() { start("hold", hold(-1)); }
	void holdPlus() { start("hold", hold(1)); }
	void letGo() { stop("hold"); }
	void chooseMost() { choose(largest); }
	Routine hold(std::int64_t way);

	Ref<Label> number;
	Ref<Button> minus;
	Ref<Button> plus;
	Ref<Button> most; // takes all there is; a layout may leave it out
	std::int64_t smallest = 1;
	std::int64_t largest = 1;
	std::int64_t chosen = 1;
};
