#pragma once

#include "game/app/activities/ActivityTabView.h"
#include "game/app/widgets/PaginationGrid.h"
#include "game/screens/growth/FootballerTradeCell.h"

#include <cstdint>
#include <string>
#include <vector>

// Trades good footballers away for football souls and fighting spirit. It shares its tab of the activity hub with the
// shop that takes the souls.
class FootballerTradeView : public ActivityTabView {
public:
	void initView();
	void refreshAfterReload() override;

protected:
	void onStart() override;

private:
	BIND(FootballerTradeView, table, allQiuhun, allDouzhi, tradeQiuhun, tradeDouzhi, tradeButton, redCheckObject,
		purpleCheckObject, emptyMessage)
	HANDLERS(FootballerTradeView, clickTrade, clickQiutanShop, clickRedCheck, clickPurpleCheck)

	void choose(std::int64_t id);
	void refreshCount();
	void tickQuality(const std::string& quality, bool ticked);

	Routine clickTrade();
	void clickQiutanShop() { activityView->showQiutanShop(); }
	void clickRedCheck() { tickQuality("RED", !redCheckObject->isActive()); }
	void clickPurpleCheck() { tickQuality("PURPLE", !purpleCheckObject->isActive()); }

	std::vector<UserFootballer4Trade> footballers;
	Ref<PaginationGrid> table;
	// Souls and spirit: what the player has, and what the ticked footballers bring.
	Ref<Label> allQiuhun;
	Ref<Label> allDouzhi;
	Ref<Label> tradeQiuhun;
	Ref<Label> tradeDouzhi;
	Ref<Button> tradeButton;
	Ref<Node> redCheckObject; // the ticks in the boxes
	Ref<Node> purpleCheckObject;
	Ref<Node> emptyMessage;
};
