#pragma once

#include "game/app/widgets/CostLabel.h"

#include <cstdint>
#include <string>

// What something costs: the currency's icon and the amount, red if the player is short. It keeps itself up to date.
//
//	<include id="price" file="Prefabs/common/price" at="0 -40"/>
//	price->show("gameCoin", skill.cost);
class Price : public Component {
public:
	void show(const std::string& currency, std::int64_t cost); // a name of the player's record
	void refresh();                                            // the player may have more or less by now
	bool isAffordable() const { return affordable; }

private:
	BOUND(Price)

	std::string currency; // empty until something is shown
	std::int64_t cost = 0;
	Ref<Sprite> icon;
	Ref<CostLabel> amount;
	bool onGold = false; // it stands on a golden button
	bool affordable = true;
};
