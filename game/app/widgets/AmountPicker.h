#pragma once

#include "game/app/Toolkit.h"

#include <cstdint>

// Chooses how many. Minus and plus keep counting while they are held.
//
//	<include id="amount" file="Prefabs/common/amountPicker" at="0 120" pace="0.15"/>
//	amount->setRange(1, owned);
//	amount->change.add({this, &SellView::showPrice});
class AmountPicker : public Component {
public:
	void setRange(std::int64_t least, std::int64_t most); // the amount moves into it
	void choose(std::int64_t amount);
	std::int64_t amount() const { return chosen; }
	Actions change;
	Actions full; // plus was pressed at the end of the range; without a handler, it is grey there

private:
	BIND(AmountPicker, number, minus, plus, pace)
	HANDLERS(AmountPicker, holdMinus, holdPlus, letGo)

	void holdMinus() { start("hold", hold(-1)); }
	void holdPlus() { start("hold", hold(1)); }
	void letGo() { stop("hold"); }
	Routine hold(std::int64_t way);
	void step(std::int64_t way);

	Ref<Label> number;
	Ref<Button> minus;
	Ref<Button> plus;
	float pace = 0.1f; // seconds for each step of a button that is held
	std::int64_t smallest = 1;
	std::int64_t largest = 1;
	std::int64_t chosen = 1;
};
