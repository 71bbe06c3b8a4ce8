#pragma once

#include "game/screens/fragments/SpallCell.h"

#include <string>

// Fragments on the exchange screen, and how many of them lie on the scale.
class ExchangeSpallCell : public SpallCell {
public:
	void show(const UserSpall& spall, std::int32_t onScale) {
		SpallCell::show(spall, onScale > 0);
		descreaseLabel->setText(onScale > 0 ? "-" + std::to_string(onScale) : "");
	}

private:
	BIND(ExchangeSpallCell, descreaseLabel)

	Ref<Label> descreaseLabel;
};
