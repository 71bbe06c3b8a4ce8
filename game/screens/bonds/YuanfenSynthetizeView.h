#pragma once

#include "game/app/widgets/Price.h"
#include "game/app/widgets/TabBar.h"
#include "game/net/responses/Growth.h"
#include "game/screens/bonds/YuanfenStonesView.h"

// Merges stones of the stock into a new one, or sells them.
class YuanfenSynthetizeView : public YuanfenStonesView {
public:
	void clickCell(YuanfenStoneCell& cell, bool isSecond) override;
	void refreshAfterReload() override;
	void answerBackKey() override;

protected:
	void onStart() override;
	std::vector<UserYuanfenStoneView> loadStock() const override;
	void refreshTable() override;
	void slotsChanged() override;
	bool canDrag() const override { return isMerging(); }
	bool swapsWithStock() const override { return false; } // merging uses it up

private:
	BIND(YuanfenSynthetizeView, synthetizePanel, sellPanel, price, redPercentLabel, purplePercentLabel,
		orangePercentLabel, failureLabel, hint, synthetizeButton, synthetizeAnimation, newStone, collider,
		sellCoinLabel, sellCheckbox, tabs)
	HANDLERS(YuanfenSynthetizeView, initView, clickSynthetizeStone, clickSell, clickSellCheckbox, clickYuanfenDecorate,
		clickBook)

	bool isMerging() const { return tabs->chosen() == 0; }
	void initView();

	Routine clickSynthetizeStone();
	void showMerge(const SynthetizeYuanfenStoneResponseData& merge);
	void succeeded(std::int64_t userYuanfenStoneId);
	void showNewStone();
	void failed();

	Routine clickSell();
	void clickSellCheckbox();
	void refreshSellInfo();

	void clickYuanfenDecorate();
	void clickBook();

	Ref<TabBar> tabs; // merging, selling
	Ref<Node> synthetizePanel, sellPanel;
	Ref<Price> price; // of the merge
	Ref<Label> redPercentLabel, purplePercentLabel, orangePercentLabel;
	Ref<Label> failureLabel; // the chance that nothing comes of it
	Ref<Node> hint;          // shown while all slots are empty
	Ref<Node> synthetizeButton;
	Ref<engine::Figure> synthetizeAnimation;
	Ref<Sprite> newStone; // the result of the merge
	Ref<Node> collider;   // covers everything while a merge is shown; a tap moves on
	Ref<Label> sellCoinLabel;
	Ref<Node> sellCheckbox; // ticked: all red stones are marked
};
