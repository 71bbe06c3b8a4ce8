#pragma once

#include "game/app/activities/ActivityTabView.h"
#include "game/app/widgets/Price.h"
#include "game/net/responses/Rewards.h"
#include "game/screens/shop/QiutanShopCell.h"

#include "engine/core/DateTime.h"

#include <cstdint>

// The scout's shop, a page of the activity hub: offers for football souls, new every few hours, or at once for cash.
class QiutanShopView : public ActivityTabView {
public:
	void refreshAfterReload() override { initView(); }

protected:
	void onStart() override { initView(); }

private:
	BIND(QiutanShopView, offers, retry, soulLabel, timeLabel, refreshPrice, refreshCountLabel, buyButton)
	HANDLERS(QiutanShopView, initView, clickBuyProp, clickRefreshShop, clickFootballerTrade)

	void initView() { start("load", load()); }
	void _initCommonData();
	Routine load();
	void showOffers(const LoadQiutanShopResponseData& data);
	Routine countDown();
	Routine refreshView();
	void selectPropHandler(QiutanShopCell& cell);
	Routine clickBuyProp();
	Routine clickRefreshShop();
	void clickFootballerTrade();

	Ref<Grid> offers;
	Ref<Label> soulLabel;
	Ref<Label> timeLabel; // until new offers come by themselves
	Ref<Node> retry;      // in its place if there is no answer
	Ref<Price> refreshPrice;
	Ref<Label> refreshCountLabel; // how many refreshes are left today
	Ref<Button> buyButton;

	Ref<QiutanShopCell> qiutanShopCell; // the selected offer
	std::int64_t selectedId = 0;        // selected again when the offers are reloaded
	engine::DateTime nextOffers;        // when they come
};
