#pragma once

#include "game/app/widgets/CostLabel.h"
#include "game/net/responses/Growth.h"
#include "game/screens/bonds/YuanfenStonesView.h"

// Merges stones of the stock into a new one, or sells them.
class YuanfenSynthetizeView : public YuanfenStonesView {
public:
	void clickCell(YuanfenStoneCell& cell, bool isSecond) override;
	void refreshAfterReload() override { initView(); }

protected:
	void onStart() override;
	std::vector<UserYuanfenStoneView> loadStock() const override;
	void refreshTable() override;
	void slotsChanged() override;
	bool canDrag() const override { return state == STATE_SYNTHETIZE; }

private:
	BIND(YuanfenSynthetizeView, synthetizePanel, sellPanel, synthetizeCoinLabel, redPercentLabel, purplePercentLabel,
		orangePercentLabel, synthetizeButton, synthetizeAnimation, newStone, collider, sellCoinLabel, sellCheckbox,
		tabs)
	HANDLERS(YuanfenSynthetizeView, initView, clickSynthetizeStone, clickSell, clickSellCheckbox,
		changeSynthetizeStatus, changeSellStatus, clickYuanfenDecorate, clickBook)

	static constexpr int STATE_SYNTHETIZE = 0, STATE_SELL = 1;

	void initView() { changeSynthetizeStatus(); }
	void changeState(int state);
	void changeSynthetizeStatus();
	void changeSellStatus();

	void clickSynthetizeStone();
	void synthetized(const SynthetizeYuanfenStoneResponse& reply);
	void succeeded(std::int64_t userYuanfenStoneId);
	void showNewStone() { newStone->setActive(true); }

	void clickSell();
	void sold(const VhDataChangeResponse& reply);
	void clickSellCheckbox();
	void refreshSellInfo();

	void clickYuanfenDecorate();
	void clickBook();

	int state = STATE_SYNTHETIZE;
	Ref<Node> synthetizePanel, sellPanel; // one for each state
	Ref<CostLabel> synthetizeCoinLabel;
	Ref<Label> redPercentLabel, purplePercentLabel, orangePercentLabel;
	Ref<Button> synthetizeButton;
	Ref<engine::Figure> synthetizeAnimation;
	Ref<Sprite> newStone; // that came of it
	Ref<Node> collider;   // lies over everything while a merge is shown; a tap on it goes on
	Ref<Label> sellCoinLabel;
	Ref<Node> sellCheckbox;        // all red stones are marked
	std::vector<Ref<Sprite>> tabs; // by state
};
