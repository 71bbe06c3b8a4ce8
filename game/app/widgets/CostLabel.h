#pragma once

#include "game/app/Toolkit.h"

#include <cstdint>

// A price. It turns red if the player has less than that. A button that bears one has to be seen first.
class CostLabel : public Label {
public:
	bool onGold = false; // it stands on a golden button

	void show(std::int64_t cost, std::int64_t owned);

private:
	BOUND(CostLabel)
};
