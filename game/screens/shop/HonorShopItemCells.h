#pragma once

#include "game/app/Toolkit.h"
#include "game/app/widgets/FootballerHead.h"
#include "game/app/widgets/Price.h"
#include "game/data/shop/HonorShopItem.h"

#include <string>

// An article of the honour shop.
class BaseHonorShopItemCell : public Component {
public:
	Handlers<HonorShopItem> buyHandler;

	void init(const HonorShopItem& item);

protected:
	virtual void initView();
	void showName(const std::string& name) { nameLabel->setText(name); }

	HonorShopItem honorShopItem;
	std::string detailPicture; // beside its description

private:
	BIND(BaseHonorShopItemCell, nameLabel, price)
	HANDLERS(BaseHonorShopItemCell, clickBuy, clickDetail)

	void clickBuy() { buyHandler(honorShopItem); }
	void clickDetail();

	Ref<Label> nameLabel;
	Ref<Price> price;
};

class HonorShopPropCell : public BaseHonorShopItemCell {
protected:
	void initView() override;

private:
	BIND(HonorShopPropCell, picture, countLabel)

	Ref<Sprite> picture;
	Ref<Label> countLabel; // what one purchase brings
};

// Fragments of one footballer, or wild ones, which fit any.
class HonorShopSpallCell : public BaseHonorShopItemCell {
protected:
	void initView() override;

private:
	BIND(HonorShopSpallCell, head, cover, countLabel)

	Ref<FootballerHead> head;
	Ref<Sprite> cover; // marks a fragment
	Ref<Label> countLabel;
};

class HonorShopFootballerCell : public BaseHonorShopItemCell {
protected:
	void initView() override;

private:
	BIND(HonorShopFootballerCell, head, positionPlate, positionLabel, quality)

	Ref<FootballerHead> head;
	Ref<Sprite> positionPlate;
	Ref<Label> positionLabel;
	Ref<Sprite> quality;
};
