#pragma once

#include "game/app/BaseView.h"

// The training camp: a strip of cards, each leading to one way of developing footballers.
class TrainController : public BaseView {
protected:
	void onStart() override;

private:
	BIND(TrainController, scrollView, table, preButton, nextButton, cellCountOneScreen)
	HANDLERS(TrainController, clickUpdate, clickAwake, clickTrain, clickRoll, clickPrePage, clickNextPage)

	void clickUpdate();
	void clickAwake();
	void clickTrain();
	void clickRoll();

	void clickPrePage();
	void clickNextPage();
	void refreshPageButtons();
	void scrollBy(int deltaIndex);
	int firstCard() const; // in sight

	Ref<ScrollView> scrollView;
	Ref<Grid> table;
	Ref<Button> preButton;
	Ref<Button> nextButton;
	int cellCountOneScreen = 3;
};
