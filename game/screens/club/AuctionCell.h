#pragma once

#include "game/app/Toolkit.h"
#include "game/data/shop/UserProp.h"

// Something that can be put under the hammer. Each tap adds one more of it, a long one more and more.
class AuctionCell : public Component {
public:
	UserProp userProp; // with its Prop
	Handlers<AuctionCell&> select;

	void initCell(const UserProp& owned);
	bool changeSelected(int number); // 0 takes all back; true where that is more than there are
	int chosen() const { return count; }

private:
	BIND(AuctionCell, icon, countLabel, priceLabel, minusLabel, selectedObject)
	HANDLERS(AuctionCell, clickSelected, hold, letGo)

	void clickSelected() { select(*this); }
	void hold() { start("hold", addMore()); }
	void letGo() { stop("hold"); }
	Routine addMore();

	int count = 0; // units chosen
	Ref<Sprite> icon;
	Ref<Label> countLabel, priceLabel, minusLabel;
	Ref<Node> selectedObject;
};

// One unit in the list of what a level takes.
class AuctionDetailCell : public Component {
public:
	std::int64_t propId = 0;
	Handlers<AuctionDetailCell&> remove;

	void initCell(std::int64_t id);

private:
	BIND(AuctionDetailCell, icon)
	HANDLERS(AuctionDetailCell, clickDelete)

	void clickDelete() { remove(*this); }

	Ref<Sprite> icon;
};
