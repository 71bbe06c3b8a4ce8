#pragma once

#include "game/app/BaseView.h"
#include "game/app/widgets/Countdown.h"
#include "game/app/widgets/PaginationGrid.h"
#include "game/app/widgets/Price.h"
#include "game/data/growth/DevilTrain.h"
#include "game/data/growth/UserDevilTrain.h"
#include "game/data/squad/FootballerCard.h"
#include "game/net/Net.h"
#include "game/screens/devilTrain/DevilTrainSelectorCell.h"
#include "game/screens/devilTrain/UserFootballerSmallInfoCell.h"

#include <cstdint>
#include <string>
#include <vector>

struct VHResponse;

// One footballer's devil training: gate after gate he picks a circle, until he fails or has passed them all. Then he
// meditates here. What is shown follows from the state of his run; the server decides every gate.
class DevilTrainView : public BaseView {
public:
	static void open(const UserDevilTrain& run); // opened by its name alone, it shows the last one

	void answerBackKey() override;

protected:
	void onStart() override;

private:
	BIND(DevilTrainView, ground, midfieldDecoration, goalkeeperDecoration, footballer, progressBar, progressLabel,
		trainView, startHint, startHintLabel, selectorView, selectorCells, userSprite, opponentSprite, playButton,
		playHighlight, filterPrice, gateCoinLabel, gateCashLabel, trainAnimationObject, trainAnimation, passRewardPanel,
		passCoinLabel, passCashLabel, tiwuView, tiwuHintLabel, tiwuCountLabel, tiwuButton, receiveTiwuRewardButton,
		tiwuTimeLabel, currentTiwuRewardGrid, previewPanel, previewGrid)
	HANDLERS(DevilTrainView, actionTrain, filterSelectors, giveUpTrain, clickBack, hideStartHintView,
		closePassTollgateRewardView, tiwu, addTiwuCount, receiveTiwuReward, showTiwuRewardPreview,
		closeTiwuRewardPreview)

	using Step = void (DevilTrainView::*)();

	void _initView() { _initView(true); }
	void _reinitViewWithoutStartHint() { _initView(false); }
	void _initView(bool needStartHint);
	void _initGround();
	void _getCurrentTollgateReward();
	std::string here(const Endpoint& url) const; // the address for a press at this gate
	// Sends a request about this run, reads the run again and calls `then`.
	Routine request(Endpoint url, Step then);
	bool readAgain(); // false if the run is gone
	void _newDayConfirm(const VHResponse& response);
	void tellThatDayIsOver();
	void clickBack();

	// The gates
	void _initTrainView(bool needStartHint);
	Routine _showStartHintView();
	void hideStartHintView(); // at once
	void _hideStartHintView();
	void _showSelectorsView();
	void _makeFirstActiveSelectorCellClicked();
	void selectCell(int cellIndex);
	void actionTrain();
	void _showActionTrainResult();
	void _playTrainAnimation(const char* name);
	void _trainAnimationEnd();
	void _showPassTollgateRewardView();
	void closePassTollgateRewardView();
	void _showContinueTrainView();
	void continueTrain();
	void giveUpContinueTrain();
	void filterSelectors();
	Routine filter();
	void giveUpTrain();

	// The meditation
	void _initTiwuView();
	void _initTiwuButtons();
	void _showCurrentTollgateRewards();
	void tiwu();
	void addTiwuCount();
	void offerTiwu(const char* soldOutKey);
	void receiveTiwuReward();
	void _afterReceiveTiwuReward();
	void showTiwuRewardPreview();
	void closeTiwuRewardPreview() { previewPanel->setActive(false); }

	UserDevilTrain userDevilTrain;
	DevilTrain devilTrain; // the gate
	FootballerCard footballerCard;
	std::int32_t tollgateCount = 0;
	int currentSelectCellIndex = 0;
	std::int32_t currentTollgateCoinReward = 0, currentTollgateCashReward = 0;
	bool filtering = false; // the player or the server is being asked

	Ref<Sprite> ground;
	Ref<Node> midfieldDecoration, goalkeeperDecoration;
	Ref<UserFootballerSmallInfoCell> footballer;
	Ref<ProgressBar> progressBar;
	Ref<Label> progressLabel;

	Ref<Node> trainView;
	Ref<Node> startHint; // what the gate asks for
	Ref<Label> startHintLabel;
	Ref<Node> selectorView; // the circles and what can be done with them
	std::vector<Ref<DevilTrainSelectorCell>> selectorCells;
	Ref<Sprite> userSprite, opponentSprite;
	Ref<Button> playButton;
	Ref<Sprite> playHighlight;
	Ref<Price> filterPrice;
	Ref<Label> gateCoinLabel, gateCashLabel;
	Ref<Node> trainAnimationObject;
	Ref<engine::Figure> trainAnimation;
	Ref<Node> passRewardPanel;
	Ref<Label> passCoinLabel, passCashLabel;

	Ref<Node> tiwuView;
	Ref<Label> tiwuHintLabel;
	Ref<Label> tiwuCountLabel;
	Ref<Button> tiwuButton;
	Ref<Node> receiveTiwuRewardButton;
	Ref<Countdown> tiwuTimeLabel;
	Ref<Grid> currentTiwuRewardGrid;
	Ref<Node> previewPanel;
	Ref<PaginationGrid> previewGrid;
};
