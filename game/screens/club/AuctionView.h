#pragma once

#include "game/app/BaseView.h"
#include "game/screens/club/AuctionCell.h"
#include "game/screens/club/AuctionLevelCell.h"

#include <vector>

// Puts the player's treasures under the hammer. He chooses a level and what it is to take; only one auction runs in each.
class AuctionView : public BaseView {
public:
	void refreshAfterReload() override {
		// A choice stays, since a lesson may wait for its auction; unless that has begun, and no answer has told it.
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

	void selectLevel(AuctionLevelCell& cell); // another one drops the whole choice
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

	std::vector<AuctionCell*> selectedCells; // with at least one unit, in the order of their choice
	Ref<AuctionLevelCell> levelCell;
	bool isSent = false; // the server was asked for an auction of that choice

	Ref<Grid> levelGrid, itemGrid;
	Ref<Node> detailPanel;
	Ref<Grid> detailGrid;
	Ref<Button> okButton, cancelButton;
	Ref<Node> emptyLabel;
	Ref<Node> retry; // in place of everything if there is no answer
};
