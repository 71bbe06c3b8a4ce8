#pragma once

#include "game/app/widgets/PaginationGrid.h"
#include "game/screens/growth/ExpCardPrefab.h"
#include "game/screens/growth/LevelUpView.h"

#include <cstdint>
#include <optional>
#include <vector>

// Raises a footballer's level by feeding other cards to him.
class UpdateController : public LevelUpView {
public:
	void initView() override; // drops the choice of cards
	void refreshAfterReload() override;

protected:
	void onStart() override;

private:
	BIND(UpdateController, table, peilianButton, checkObject, emptyMessage)
	HANDLERS(UpdateController, clickDouzhiUpdate, peilian, onCheckBoxValueChange)

	// What the chosen cards bring; nothing while none are chosen.
	std::int64_t calculateEatenExps() const;
	std::optional<FootballerGrowth> levelUpByCards() const;
	bool checkMaxLevel() const; // further cards wouldn't count
	bool mayChooseMore();       // tells the player why not
	void refreshLevelup();

	void choose(std::int64_t id);
	void toggle(std::int64_t id);
	void expOverConfirm() { cardForCancel = 0; }
	void expOverCancel();
	void onCheckBoxValueChange();
	void chooseMany();

	void peilian();
	void toUpdate();
	void clickDouzhiUpdate();

	std::vector<UserFootballer4Update> footballers; // that can be fed to him
	std::int64_t cardForCancel = 0;                 // the last one, while the player is asked about it

	Ref<PaginationGrid> table;
	Ref<Button> peilianButton;
	Ref<Node> checkObject;  // the tick: white, green and blue cards are chosen
	Ref<Node> emptyMessage; // there are no cards to feed
};
