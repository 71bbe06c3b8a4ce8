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
	plus->setUsable(chosen < largest);
	if (most) most->setUsable(chosen < largest);
	if (chosen != before) change(node());
}

Routine AmountPicker::hold(std::int64_t way) {
	choose(chosen + way);
	co_await seconds(0.5);
	for (int step = 1;; ++step) {
		const std::int64_t stride = step > 60 ? 100 : step > 20 ? 10 : 1;
		choose((chosen / stride + way) * stride);
		co_await seconds(0.1);
	}
}
