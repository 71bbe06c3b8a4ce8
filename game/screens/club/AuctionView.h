#pragma once

#include "game/app/BaseView.h"
#include "game/screens/club/AuctionCell.h"
#include "game/screens/club/AuctionLevelCell.h"

#include <vector>

// Auctions off treasures. The player chooses a level and what to put up there; each level runs one auction at a time.
class AuctionView : public BaseView {
public:
	void refreshAfterReload() override {
		// Keeps an unsent choice: a lesson may wait for its auction. A sent one may have begun it, even unanswered.
		if (selectedCells.empty() || isSent) start("load", readAgain());
	}
	void answerBackKey() override;

protected:
	void onStart() override { start("load", initView()); }

private:
	BIND(AuctionView, levelGrid, itemGrid, detailPanel, detailGrid, okButton, cancelButton, emptyLabel, retry)
	HANDLERS(AuctionView, initView, clickOk, clickCancel, closeDetailView, clickBook)

	Routine initView();
	Routine readAgain();
	void refreshView(const std::vector<AuctionData>& userAuctions);
	void showLevels(const std::vector<AuctionData>& userAuctions);
	void showItems();

	void selectLevel(AuctionLevelCell& cell); // changing it drops everything chosen
	void selectHandler(AuctionCell& item);
	Routine clickOk();
	void clickCancel();
	void refreshButtons();

	void showLevelDetail(AuctionLevelCell& cell);
	void fillDetails();
	void deleteProp(AuctionDetailCell& detail);
	void closeDetailView() { detailPanel->setActive(false); }

	void receiveAuction(AuctionLevelCell& cell);
	Routine receive(AuctionData sold);
	void clickBook();

	std::vector<AuctionCell*> selectedCells; // with at least one unit each, in the order chosen
	Ref<AuctionLevelCell> levelCell;
	bool isSent = false; // the choice has been sent to the server

	Ref<Grid> levelGrid, itemGrid;
	Ref<Node> detailPanel;
	Ref<Grid> detailGrid;
	Ref<Button> okButton, cancelButton;
	Ref<Node> emptyLabel;
	Ref<Node> retry; // in place of everything if there is no answer
};
