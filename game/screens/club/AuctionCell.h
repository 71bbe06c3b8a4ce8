#pragma once

#include "game/app/Toolkit.h"
#include "game/data/shop/UserProp.h"

// Something that can be auctioned. A tap adds one unit of it, holding it keeps adding.
class AuctionCell : public Component {
public:
	UserProp userProp; // with its Prop
	Handlers<AuctionCell&> select;

	void initCell(const UserProp& owned);
	bool changeSelected(int number); // 0 takes all back; true then, and if there aren't that many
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

// One unit in the list of what an auction holds.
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
