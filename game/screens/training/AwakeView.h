#pragma once

#include "game/app/BaseView.h"
#include "game/app/widgets/CardPortrait.h"
#include "game/app/widgets/FootballerHead.h"
#include "game/app/widgets/FootballerTitle.h"
#include "game/data/squad/AwakeStuff.h"
#include "game/data/squad/UserFootballer.h"
#include "game/screens/training/AbilityRow.h"

#include "engine/skeleton/Figure.h"

#include <cstdint>
#include <string>
#include <vector>

// Awakens a footballer who has reached his highest level: shows him as he is and as he will be, and what it costs.
// Opens on SceneParameters::AWAKE_FOOTBALLER_ID; if that is 0, the player chooses someone.
class AwakeView : public BaseView {
public:
	void initView();
	void refreshAfterReload() override { initView(); }
	void leaving() override;

protected:
	void onStart() override;

private:
	BIND(AwakeView, awakeButton, chooseButton, emptyTipObject, footballerObject, leftPortrait, leftTitle, rightPortrait,
		rightTitle, attributeLabel, attributeAddLabel, abilities, costObject, doneLabel, coinLabel, propSprite,
		propLabel, footballerHead, footballerLabel, needLevelLabel, levelLabel, additionalTrainPointLabel,
		awakeAnimation)
	HANDLERS(AwakeView, choseFootballer, clickAwake)

	void showFootballer(UserFootballer& footballer);
	void showGains(const UserFootballer& footballer);
	void showCosts(const UserFootballer& footballer, const AwakeStuff& stuff);
	void choseFootballer();
	Routine clickAwake();
	void awakeFinished();

	bool canSelectFootballer = false;
	Ref<Button> awakeButton;
	Ref<Node> chooseButton;
	Ref<Node> emptyTipObject;   // nobody is chosen
	Ref<Node> footballerObject; // somebody is
	Ref<CardPortrait> leftPortrait;
	Ref<FootballerTitle> leftTitle;
	Ref<CardPortrait> rightPortrait;
	Ref<FootballerTitle> rightTitle;
	Ref<Label> attributeLabel; // his rating
	Ref<Label> attributeAddLabel;
	std::vector<Ref<AbilityRow>> abilities;
	Ref<Node> costObject;
	Ref<Node> doneLabel; // in place of a price: he can't be awakened again
	Ref<Label> coinLabel;
	Ref<Sprite> propSprite;
	Ref<Label> propLabel;
	Ref<FootballerHead> footballerHead; // copies of his card are used up
	Ref<Label> footballerLabel;
	Ref<Label> needLevelLabel;
	Ref<Label> levelLabel;
	Ref<Label> additionalTrainPointLabel;
	Ref<engine::Figure> awakeAnimation;
};
