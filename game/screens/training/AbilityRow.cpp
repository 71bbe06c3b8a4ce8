#include "game/screens/training/AbilityRow.h"

#include "game/app/display/AbilityUtil.h"

void AbilityRow::onCreate() {
	icon->setSprite(type);
	nameLabel->setText(AbilityUtil::getAbilityDescriptionName(type));
}

void AbilityRow::show(const std::string& value, const std::string& gain) {
	valueLabel->setText(value);
	if (gainLabel) gainLabel->setText(gain);
}
