#pragma once

#include "game/app/Toolkit.h"
#include "game/app/widgets/Price.h"
#include "game/data/shop/CashShopItem.h"

// An article of the cash shop: a prop or a footballer.
class CashShopPropCell : public Component {
public:
	CashShopItem item;
	Handlers<CashShopPropCell&> buy;

	void init(const CashShopItem& article);
	void initPrice(); // it may rise with each purchase

private:
	BIND(CashShopPropCell, nameLabel, descLabel, cardBgSprite, picture, price, limitBadge, limitLabel)
	HANDLERS(CashShopPropCell, clickBuy, clickDetail)

	void showLimit();
	void clickBuy() { buy(*this); }
	void clickDetail();

	Ref<Label> nameLabel;
	Ref<Label> descLabel;
	Ref<Sprite> cardBgSprite; // behind a footballer
	Ref<Sprite> picture;
	Ref<Price> price;
	Ref<Node> limitBadge;
	Ref<Label> limitLabel;
};
