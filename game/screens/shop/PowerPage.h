#pragma once

#include "game/app/Toolkit.h"
#include "game/data/shop/Prop.h"

#include <cstdint>
#include <string>

// One page of the energy dialog. It shows the drink that refills one of the two energies: how many the player has, and
// how many more can be bought today.
class PowerPage : public Component {
protected:
	void load(bool isPvePower);
	void showDrink();
	std::string powerName() const;

	Prop prop;
	bool isPvePower = true;
	std::int32_t owned = 0;
	std::int32_t todayBuyedTimes = 0;
	std::int32_t remainBuyTimes = 0;

	Ref<Label> titleLabel;
	Ref<Label> des;

private:
	BIND(PowerPage, titleLabel, icon, count, des, vipBuyTimesLabel)

	Ref<Sprite> icon;
	Ref<Label> count;
	Ref<Label> vipBuyTimesLabel;
};
