#include "game/app/widgets/AmountPicker.h"

#include <algorithm>

void AmountPicker::setRange(std::int64_t from, std::int64_t to) {
	smallest = from;
	largest = std::max(from, to);
	choose(chosen);
}

void AmountPicker::choose(std::int64_t amount) {
	const std::int64_t before = std::exchange(chosen, std::clamp(amount, smallest, largest));
	number->setText(std::to_string(chosen));
	minus->setUsable(chosen > smallest);
	plus->setUsable(chosen < largest || !full.empty());
	if (chosen != before) change(node());
}

Routine AmountPicker::hold(std::int64_t way) {
	step(way);
	co_await seconds(0.5); // a tap is over by then
	for (;; co_await seconds(pace)) step(way);
}

void AmountPicker::step(std::int64_t way) {
	if (chosen + way > largest) full(node());
	choose(chosen + way);
}
