#pragma once

#include "game/app/rewards/RewardDetailCell.h"
#include "game/app/widgets/Price.h"
#include "game/data/shop/QiutanActivityReward.h"

// One of the scout's offers, which can be had once.
class QiutanShopCell : public RewardDetailCell {
public:
	QiutanActivityReward qiutanActivityReward;
	Handlers<QiutanShopCell&> selectHandler;

	void init(const QiutanActivityReward& offer);
	void changeSelected(bool selected) { selectedMark->setActive(selected); }

private:
	BIND(QiutanShopCell, content, price, selectedMark, boughtMark)
	HANDLERS(QiutanShopCell, onSelectFootballer)

	void onSelectFootballer();

	Ref<Node> content; // hidden if there is nothing in the offer
	Ref<Price> price;
	Ref<Node> selectedMark;
	Ref<Node> boughtMark;
};
