#pragma once

#include "game/app/DialogView.h"
#include "game/app/widgets/PaginationGrid.h"
#include "game/data/reward/RewardResult.h"
#include "game/data/shop/Prop.h"
#include "game/screens/shop/PropListCell.h"

#include <cstdint>

// The bag: what the player has, and can use.
class PropListView : public DialogView {
public:
	void refreshAfterReload() override { initView(); }

protected:
	void onStart() override;
	void answerBackKey() override;

private:
	BIND(PropListView, list, emptyTip, confirmPanel, confirmLabel, confirmSprite, powerLabel, rewardPanel, rewardGrid)
	HANDLERS(PropListView, clickOkButton, clickCancelButton, clickAlertOkButton)

	void initView();
	void selectProp(PropListCell& cell);
	void useProp(PropListCell& cell);
	void clickOkButton();
	void clickCancelButton() { confirmPanel->setActive(false); }
	void clickAlertOkButton() { rewardPanel->setActive(false); }
	Routine sendUse(Prop prop);
	void showReward(const RewardResult& result);

	Ref<PaginationGrid> list;
	Ref<Node> emptyTip;
	Ref<Node> confirmPanel; // asks before energy is drunk
	Ref<Label> confirmLabel;
	Ref<Sprite> confirmSprite;
	Ref<Label> powerLabel;
	Ref<Node> rewardPanel; // what was in a gift box
	Ref<Grid> rewardGrid;

	std::int64_t selectedProp = 0;
	Prop usedProp; // the player is asked about it
};
