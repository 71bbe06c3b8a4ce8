#pragma once

#include "game/app/BaseView.h"
#include "game/app/widgets/CardPortrait.h"
#include "game/app/widgets/FootballerTitle.h"
#include "game/app/widgets/Price.h"
#include "game/data/growth/UserRollRecord.h"
#include "game/screens/roll/RollAbilityView.h"

#include <cstdint>
#include <string>
#include <vector>

// Re-rolls a footballer's abilities. Each roll offers a change, which waits until the player accepts it or rolls again.
class RollView : public BaseView {
public:
	void refreshAfterReload() override { footballerChanged(userFootballerId); }

protected:
	void onStart() override;

private:
	BIND(RollView, portrait, footballerTitle, emptyLabel, abilities, commonCheck, advanceCheck, willCost, moneyCost,
		rollButton, rollButtonObject, resultButtonsObject)
	HANDLERS(RollView, toChooseCard, clickCommonType, clickAdvanceType, roll, confirmRoll, showHelp)

	void toChooseCard();
	void footballerChanged(std::int64_t id);
	void showAbilities();
	void clickCommonType();
	void clickAdvanceType();
	void chooseRollType(const std::string& type);
	void calculateCost();
	Routine roll();
	void showRollResult(const UserRollRecord& userRollRecord);
	Routine confirmRoll();
	void showButtons(bool ofResult);
	void showHelp();

	std::int64_t userFootballerId = 0; // 0: nobody is chosen
	UserRollRecord currentRollRecord;  // on offer
	std::string keptBefore;            // what he had kept when the offer came
	Ref<CardPortrait> portrait;
	Ref<FootballerTitle> footballerTitle;
	Ref<Node> emptyLabel;
	std::vector<Ref<RollAbilityView>> abilities;
	Ref<Node> commonCheck, advanceCheck;
	Ref<Price> willCost, moneyCost;
	Ref<Button> rollButton;
	Ref<Node> rollButtonObject, resultButtonsObject;
};
