#include "game/app/widgets/ValueBar.h"

void ValueBar::show(std::int64_t value, std::int64_t full) {
	setValue(full > 0 ? float(value) / float(full) : 1);
	numbers->setText(std::to_string(value) + "/" + std::to_string(full));
}
