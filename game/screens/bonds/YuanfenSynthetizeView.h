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
	Ref<Label> failureLabel; // how likely it is that nothing comes of it
	Ref<Node> hint;          // in the empty places
	Ref<Node> synthetizeButton;
	Ref<engine::Figure> synthetizeAnimation;
	Ref<Sprite> newStone; // that came of it
	Ref<Node> collider;   // lies over everything while a merge is shown; a tap on it goes on
	Ref<Label> sellCoinLabel;
	Ref<Node> sellCheckbox; // all red stones are marked
};
