#pragma once

#include "game/app/BaseView.h"
#include "game/app/widgets/CardPortrait.h"
#include "game/app/widgets/Duobianxing.h"
#include "game/app/widgets/FootballerTitle.h"
#include "game/screens/training/AbilityRow.h"

#include <string>
#include <vector>

// Trains the footballer in SceneParameters::TRAIN_FOOTBALLER_ID, one ability at a time. Each training uses up some of
// his potential and one of the day's trainings.
class TrainFootballerView : public BaseView {
public:
	void initView();
	void refreshAfterReload() override { initView(); }

protected:
	void onStart() override { initView(); }

private:
	BIND(TrainFootballerView, remainTrainCount, totalTrainCount, usedPotentialLabel, remainPotentialLabel, portrait,
		footballerTitle, emptyObject, abilities, chart, duobianxing, resetButton)
	HANDLERS(TrainFootballerView, clickAbility, buyTrainCount, showRest, showHelp, clickToSelectFootballer)

	void initCounts();
	void showNobody();

	void clickAbility(Node& ability);
	void doTrain(const std::string& trainType);
	Routine train(std::string trainType);
	void doBuyTrainCount();
	Routine buyOne();

	void buyTrainCount();
	void showRest();
	void showHelp();
	void clickToSelectFootballer();

	Ref<Label> remainTrainCount;
	Ref<Label> totalTrainCount; // that can still be bought
	Ref<Label> usedPotentialLabel;
	Ref<Label> remainPotentialLabel;
	Ref<CardPortrait> portrait;
	Ref<FootballerTitle> footballerTitle;
	Ref<Node> emptyObject;                  // nobody is chosen
	std::vector<Ref<AbilityRow>> abilities; // the six buttons
	Ref<Node> chart;                        // of his abilities
	Ref<Duobianxing> duobianxing;
	Ref<Button> resetButton;
};
